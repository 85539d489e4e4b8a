import { pickBackCamera } from './pickBackCamera'

export const stopCamera = (stream: MediaStream) => stream.getTracks().forEach(track => track.stop())

/** Opens the back camera. The names of the cameras can only be read while one of them is on. */
export async function openBackCamera() {
  const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } })
  const openedId = stream.getVideoTracks()[0]?.getSettings().deviceId
  const devices = await navigator.mediaDevices.enumerateDevices()
  const cameras = devices
    .filter(({ kind }) => kind === 'videoinput')
    // Where the names tell nothing, the browser's own choice comes first.
    .toSorted((a, b) => Number(b.deviceId === openedId) - Number(a.deviceId === openedId))
  const camera = pickBackCamera(cameras)
  if (!camera || camera.deviceId === openedId) return stream

  stopCamera(stream)
  return navigator.mediaDevices.getUserMedia({ video: { deviceId: { exact: camera.deviceId } } })
}
