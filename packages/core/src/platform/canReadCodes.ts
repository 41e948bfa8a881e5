export const canReadCodes = () => true;
