import type { ReactNode } from 'react'
import { useFormContext, useWatch } from 'react-hook-form'
import { Card } from '@/components/molecules/Card/Card'
import { AnyNotLoaded } from '@/components/molecules/DataNotLoaded/AnyNotLoaded'
import type { Label } from '@/helpers/hooks/useLabel'
import type { ScreenQuery } from '@/helpers/screenQuery'
import { useGetAssetsQuery, useGetAuditLocationsQuery } from '../../api/auditsApi'
import styles from './fields.module.css'
import { ItemSelect } from './ItemSelect'
import { ShortText } from './ShortText'

interface PlaceValues {
  locationId: string
  assetId?: string
  assetName?: string
}

interface PlaceFieldsProps {
  /** Whether the list of assets can be opened while it is loading. */
  opensEarly?: boolean
  /** Further fields, between the location and its asset. */
  children?: ReactNode
  /** The queries of those fields. */
  otherQueries?: ScreenQuery[]
  label: Label
}

/** The fields for an audit's location and asset. They belong to the surrounding form. */
export function PlaceFields({ opensEarly = false, children, otherQueries = [], label }: PlaceFieldsProps) {
  const { control, getValues, setValue } = useFormContext<PlaceValues>()
  const locationId = useWatch({ control, name: 'locationId' })
  const locations = useGetAuditLocationsQuery()
  const assets = useGetAssetsQuery(locationId, { skip: !locationId })

  /** The chosen asset belongs to the former location. */
  const emptyAsset = () => {
    if (getValues('assetId')) setValue('assetId', '', { shouldDirty: true })
  }

  return (
    <>
      <AnyNotLoaded queries={[locations, assets, ...otherQueries]} />
      <Card>
        <div className={styles.fields}>
          <ItemSelect
            {...{ control, label }}
            name="locationId"
            item="Location"
            missing="Ref: Location"
            list={locations}
            onChange={emptyAsset}
          />
          {children}
          <ItemSelect
            {...{ control, label }}
            name="assetId"
            item="Asset"
            list={assets}
            isDependent
            disabled={!opensEarly && assets.isFetching}
          />
          <ShortText control={control} name="assetName" text="Ref: Asset Name" label={label} />
        </div>
      </Card>
    </>
  )
}
