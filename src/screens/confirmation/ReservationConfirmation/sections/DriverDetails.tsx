/** Who drives, how they arrive, and where the car is brought and fetched. */
export const DriverDetails = () => null;
