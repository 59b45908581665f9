/** Whether the page may use the camera. A browser asks only when a page wants to see through it. */
export async function askCameraPermission(): Promise<boolean> {
  const read = async () => (await navigator.permissions.query({ name: 'camera' as PermissionName })).state;
  if ((await read()) === 'prompt') {
    const stream = await navigator.mediaDevices?.getUserMedia({ video: true }).catch(() => undefined);
    stream?.getTracks().forEach((track) => track.stop());
  }
  return (await read()) === 'granted';
}
