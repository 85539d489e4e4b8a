/*
 * Shows the cards of a facility in a modal. `isOpen` is fixed, so the modal shows as long as it is
 * mounted, and its owner closes it by unmounting it in `onDismiss`.
 */
import { Modal } from '@/components/molecules/Modal/Modal'
import type { FacilityCardProps } from '../FacilityCards/facilityCardProps'
import { FacilityContact } from '../FacilityCards/FacilityContact'
import { FacilityDescription } from '../FacilityCards/FacilityDescription'
import { FacilityOpeningHours } from '../FacilityCards/FacilityOpeningHours'
import styles from './FacilityModal.module.css'

/**
 * What remains in `card` is just what the cards take.
 */
const FacilityModal = ({ onDismiss, ...card }: FacilityCardProps & { onDismiss: () => void }) => (
  <Modal
    isOpen
    title={card.label('Ref: Facility details')}
    contentClassName={styles.cards}
    onDismiss={onDismiss}
  >
    <FacilityOpeningHours {...card} />
    <FacilityContact {...card} />
    <FacilityDescription {...card} />
  </Modal>
)

export default FacilityModal
