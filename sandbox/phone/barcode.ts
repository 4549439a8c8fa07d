/**
 * The barcode on the back of Pat Lee's driver's licence, by the state that issued it. A header tells where the
 * data stand; then follows one element on each line, the number behind three letters that say what it is.
 */
export const sampleLicenses = {
  NY: barcode('636001', {
    DAQ: 'PAT1NL',
    DCS: 'Lee',
    DAC: 'Pat',
    DBB: '03141987',
    DBD: '05202021',
    DBA: '05202049',
    DAG: '1 Main Street',
    DAI: 'Albany',
    DAJ: 'NY',
    DAK: '122070000',
    DCG: 'USA',
  }),
  ON: barcode('636012', {
    DAQ: 'PAT1NL',
    DCS: 'Lee',
    DAC: 'Pat',
    DBB: '19870314',
    DBD: '20210520',
    DBA: '20490520',
    DAG: '1 Main Street',
    DAI: 'Toronto',
    DAJ: 'ON',
    DAK: 'M5H 2N2',
    DCG: 'CAN',
  }),
};

function barcode(issuer: string, elements: Record<string, string>): string {
  const lines = Object.entries(elements).map(([id, value]) => id + value);
  const data = `DL${lines.join('\n')}\r`;
  const start = `@\n\u001e\rANSI ${issuer}080001`;
  const digits = (value: number) => String(value).padStart(4, '0');
  // Type, place and length of the data, which begin behind this entry of ten characters.
  return `${start}DL${digits(start.length + 10)}${digits(data.length)}${data}`;
}
