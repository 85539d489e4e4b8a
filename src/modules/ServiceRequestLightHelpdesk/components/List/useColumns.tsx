/*
 * Defines the table's columns, from the number and title of a request to its location. Texts and
 * dates follow the current language, and a missing category or location gets a placeholder.
 */
import { useMemo } from 'react'
import type { TableColumn } from '@/components/molecules/Table/Table'
import { formatMoment } from '@/helpers/formatMoment'
import type { Label } from '@/helpers/hooks/useLabel'
import { joinPlace } from '@/helpers/joinPlace'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import type { ServiceRequestLightItem } from '@/modules/ServiceRequestLight/frontDoor'
import styles from './List.module.css'

export function useColumns(label: Label) {
  const { currentLanguageCode } = useLanguage()
  return useMemo((): TableColumn<ServiceRequestLightItem>[] => {
    // Applied with `||`, so it replaces an empty string as well as a missing value.
    const notFilled = label('Ref: Empty/not filled')
    return [
      {
        header: label('Ref: Name'),
        // For example "0612156 - Coffee on the carpet".
        cell: ({ serviceRequestNumber, title }) => `${serviceRequestNumber} - ${title}`,
      },
      {
        header: label('Ref: Date'),
        cell: ({ createDateTime }) => (
          <span className={styles.date}>{formatMoment(createDateTime, currentLanguageCode)}</span>
        ),
      },
      { header: label('Ref: Category'), cell: ({ category }) => category || notFilled },
      { header: label('Ref: User'), accessorKey: 'affectedPersonFullName' },
      {
        header: label('Ref: Location'),
        // The placeholder appears only if joining building and room yields nothing.
        cell: ({ buildingText, roomText }) => joinPlace(buildingText, roomText) || notFilled,
      },
    ]
  }, [label, currentLanguageCode])
}
