type Camera = Pick<MediaDeviceInfo, 'deviceId' | 'label'>

const SIGNS: ((label: string) => boolean)[] = [
  label => label === 'back camera',
  label => label.includes('facing back'),
  label => label.includes('back'),
]

/** The camera that faces away from the user according to its name, or else the first one. */
export function pickBackCamera<AnyCamera extends Camera>(cameras: AnyCamera[]) {
  for (const isBackCamera of SIGNS) {
    const camera = cameras.find(({ label }) => isBackCamera(label.toLowerCase()))
    if (camera) return camera
  }
  return cameras[0]
}
