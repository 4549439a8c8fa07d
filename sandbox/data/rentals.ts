export interface RentalAgreement {
  number: string;
}

export interface Receipt {
  invoiceNumber: string;
}
