/** What a picker takes that offers only what belongs to a customer. */
export type OfCustomer = { customerId?: number };

export const useCustomerSearch = ({ customerId }: OfCustomer) => ({ partnerId: customerId });
