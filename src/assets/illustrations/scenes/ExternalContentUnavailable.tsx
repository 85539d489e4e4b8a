/*
 * Draws a desktop screen with a cloud and a cross in place of content.
 */
import { Backdrop } from '../parts/Backdrop'
import { Badge } from '../parts/Badge'
import { Cloud } from '../parts/Cloud'
import { Plant } from '../parts/Plant'
import { Screen } from '../parts/Screen'

/**
 * The cross is at 175, half the screen's width, and so at 250 in the scene. The foot ends at 105 +
 * 240 + 76 = 421.
 */
const ExternalContentUnavailable = () => (
  <>
    <Backdrop />
    <Screen x={75} y={105} width={350} height={240}>
      <Cloud x={115} y={70} scale={1.5} />
      <Badge x={175} y={160} mark="cross" paint="tertiary" scale={0.9} />
    </Screen>
    <Plant x={90} y={430} scale={0.8} />
  </>
)

export default ExternalContentUnavailable
