import { pickBackCamera } from './pickBackCamera'

export const stopCamera = (stream: MediaStream) => stream.getTracks().forEach(track => track.stop())

/**
 * Opens the back camera. Browsers reveal the names of the cameras only while one is in use, so their choice is opened
 * first.
 */
export async function openBackCamera() {
  const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } })
  const openedId = stream.getVideoTracks()[0]?.getSettings().deviceId
  const devices = await navigator.mediaDevices.enumerateDevices()
  const cameras = devices
    .filter(({ kind }) => kind === 'videoinput')
    // The browser's choice comes first, for cameras whose names don't tell.
    .toSorted((a, b) => Number(b.deviceId === openedId) - Number(a.deviceId === openedId))
  const camera = pickBackCamera(cameras)
  if (!camera || camera.deviceId === openedId) return stream

  stopCamera(stream)
  return navigator.mediaDevices.getUserMedia({ video: { deviceId: { exact: camera.deviceId } } })
}
