/*
 * Shows a survey in the list as a tile with its picture, its name and, if it has an expiry date,
 * the day until which it is available. The survey's type decides where the tile leads: to the
 * address that getSurveyUrl makes from the survey's url, or to this module's own survey page.
 */
import { NavArrowRightIcon } from '@/assets/icons/legacy/NavArrowRightIcon'
import { ItemPicture } from '@/components/molecules/ItemPicture/ItemPicture'
import { Tile } from '@/components/molecules/Tile/Tile'
import { formatDate } from '@/helpers/dateTime'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { htmlToText } from '@/helpers/misc/htmlToText'
import { getSurveyUrl } from '@/helpers/misc/urls'
import { IContentType } from '@/modules/Content/frontDoor'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useSite } from '@/modules/Core/hooks/useSite'
import { getSurveyDetailsLink } from '../../frontDoor'
import { useSurveyTranslation } from '../../hooks/useSurveyTranslation'
import type { SurveyRecord } from '../../types/survey'
import styles from './SurveyTile.module.css'

/** Opens the survey's page. An outside vendor's page also receives data of the user and the site. */
export function SurveyTile({ survey }: { survey: SurveyRecord }) {
  const { id, name, description, type, url, expiryDate } = survey
  const label = useSurveyTranslation('SurveysList')
  const { currentLanguageCode } = useLanguage()
  const { user } = useLoginStatus()
  const site = useSite()
  // Only the vendor's type passes the user and the site on; for the other types just the id goes
  // into the path. The tile and its arrow share this one address, so both lead to the same page.
  const address =
    type === IContentType.INMOMENT_SURVEY ? getSurveyUrl(url, { user, site }) : getSurveyDetailsLink(id)

  return (
    <Tile
      title={name}
      to={address}
      belowTitle={
        expiryDate && (
          <>
            <strong>{label('Ref: Available until')}:</strong>{' '}
            <span className={styles.date}>
              {formatDate(expiryDate, currentLanguageCode, { month: 'short' })}
            </span>
          </>
        )
      }
      description={expiryDate && htmlToText(description)}
      image={<ItemPicture imageId={survey.image} title={name} />}
      actions={[
        {
          name: label('Ref: Navigation arrow - Continue'),
          icon: <NavArrowRightIcon aria-hidden />,
          to: address,
        },
      ]}
    />
  )
}
