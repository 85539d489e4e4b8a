/*
 * Draws two buildings and a tree that stand on the same line, y=222.
 */
import { Building } from '@/assets/illustrations/parts/Building'
import { Still } from '@/assets/illustrations/parts/Still'
import { Tree } from '@/assets/illustrations/parts/Tree'

/**
 * The building with four floors is drawn after the lower one, so it is in front where they
 * overlap.
 */
const SitePlaceholder = () => (
  <>
    <Still>
      <Building x={150} y={222} width={84} floors={2} paint="primary-light" panes="primary-lightest" />
      <Building x={225} y={222} width={112} floors={4} paint="primary_default" panes="primary-lighter" />
      <Tree x={306} y={222} scale={0.8} />
    </Still>
  </>
)

export default SitePlaceholder
