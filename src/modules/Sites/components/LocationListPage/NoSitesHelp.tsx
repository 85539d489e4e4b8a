/*
 * Help for an empty site list: it suggests the scanner or code buttons and logging in again under
 * another country, and names the current country so the user can spot a wrong one.
 */
import { LocationOffIcon } from '@/assets/icons/legacy/LocationOffIcon'
import { Divider } from '@/components/atoms/Divider/Divider'
import { getFlagClassName } from '@/helpers/getFlagClassName'
import type { Label } from '@/helpers/hooks/useLabel'
import type { Geography } from '@/store/types'
import styles from './LocationListPage.module.css'

interface NoSitesHelpProps {
  label: Label
  /**
   * May be missing; the country name is then blank, and the rest of the help still shows.
   */
  geography?: Geography
}

/**
 * The icon and the flag are hidden from screen readers, as the neighbouring text already says what
 * matters.
 */
export const NoSitesHelp = ({ label, geography }: NoSitesHelpProps) => (
  <div className={styles.help}>
    <LocationOffIcon aria-hidden width={40} height={40} />
    <p className="bodyMBold">
      {label("Ref: We didn't find the site.")} {label('Ref: We recommend some solutions:')}
    </p>
    <p className={styles.steps}>
      {label('Ref: 1. Try to add your site with QR Scanner or with the help of buttons below')}
      <br />
      {label('Ref: 2. Log out and log back in by selecting the correct country')}
    </p>
    <Divider />
    <p>{label('Ref: The currently selected country is:')}</p>
    <p className="inlineContainer">
      <span aria-hidden className={getFlagClassName(geography?.code)} />
      {geography?.name}
    </p>
  </div>
)
