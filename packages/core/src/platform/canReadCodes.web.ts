// Without a reader of the browser's own, the camera library would fetch one from a foreign site.
export const canReadCodes = () => 'BarcodeDetector' in globalThis;
