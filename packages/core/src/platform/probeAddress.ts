import { outsideAddresses } from '../device/outsideAddresses';

export const probeAddress = outsideAddresses.connectivityProbe;
