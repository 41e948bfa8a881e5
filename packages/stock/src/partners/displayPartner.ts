import type { ServerRecord } from '@yav/core';

export const displayPartner = (partner?: Partial<ServerRecord> | null): string => partner?.fullName;
