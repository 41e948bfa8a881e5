import { outsideAddresses } from './outsideAddresses';

export const probeAddress = outsideAddresses.connectivityProbe;
