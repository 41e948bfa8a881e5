export type CameraSide = 'back' | 'front';

/** The cameras of the device, each with what it can do. */
export type Cameras = Partial<Record<CameraSide, { hasFlash: boolean }>>;
