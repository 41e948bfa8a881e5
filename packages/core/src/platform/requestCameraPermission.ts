/** The camera library is loaded here first: most working days never open the camera. */
export async function requestCameraPermission(): Promise<boolean> {
  const { Camera } = await import('expo-camera');
  return (await Camera.requestCameraPermissionsAsync()).granted;
}
