export const VisaPointsRow = () => null;
