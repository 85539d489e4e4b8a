type Camera = Pick<MediaDeviceInfo, 'deviceId' | 'label'>

const SIGNS: ((label: string) => boolean)[] = [
  label => label === 'back camera',
  label => label.includes('facing back'),
  label => label.includes('back'),
]

/** The camera that looks away from the user, as far as the names tell; else the first. */
export function pickBackCamera<AnyCamera extends Camera>(cameras: AnyCamera[]) {
  for (const isBackCamera of SIGNS) {
    const camera = cameras.find(({ label }) => isBackCamera(label.toLowerCase()))
    if (camera) return camera
  }
  return cameras[0]
}
