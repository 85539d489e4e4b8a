/*
 * Offers the fields for what is audited and where. Two choices steer the others: the stream
 * decides which audits are loaded, and the location which assets. Changing either one empties the
 * choice that was made from its former list. The asset name is free text and depends on neither.
 */
import { useWatch } from 'react-hook-form'
import { Card } from '@/components/molecules/Card/Card'
import { AnyNotLoaded } from '@/components/molecules/DataNotLoaded/AnyNotLoaded'
import {
  useGetAssetsQuery,
  useGetAuditLocationsQuery,
  useGetAuditsQuery,
  useGetStreamsQuery,
} from '../../api/auditsApi'
import styles from '../FormFields/fields.module.css'
import { ItemSelect } from '../FormFields/ItemSelect'
import { ShortText } from '../FormFields/ShortText'
import type { CreationFormPart } from './CreationValues'

interface ListState {
  /**
   * Unlike `data`, this is undefined while the list for a newly chosen location or stream loads,
   * so items of the former one are never offered.
   */
  currentData?: unknown[]
  isFetching: boolean
}

/** A list that depends on another choice can be opened once it has something, or is about to. */
const isOutOfReach = ({ currentData = [], isFetching }: ListState) => !isFetching && currentData.length === 0

export function WhatAndWhere({ form: { control, getValues, setValue }, label }: CreationFormPart) {
  const [streamId, locationId] = useWatch({ control, name: ['streamId', 'locationId'] })
  const locations = useGetAuditLocationsQuery()
  const streams = useGetStreamsQuery()
  // Without a stream nothing is requested: `currentData` is undefined and `isFetching` false, so
  // `isOutOfReach` disables the field. Choosing a stream sets `isFetching`, which enables the
  // field while the list loads. If the list arrives empty, the field is disabled again.
  const audits = useGetAuditsQuery(streamId, { skip: !streamId })
  const assets = useGetAssetsQuery(locationId, { skip: !locationId })

  /** What was chosen from the former list can't be meant any more. */
  const empty = (name: 'auditId' | 'assetId') => () => {
    // An asset that was never chosen stays undefined instead of becoming an empty string.
    if (getValues(name)) setValue(name, '')
  }

  return (
    <>
      <AnyNotLoaded queries={[locations, streams, audits, assets]} />
      <Card>
        <div className={styles.fields}>
          <ItemSelect
            {...{ control, label }}
            name="locationId"
            item="Location"
            missing="Ref: Location"
            items={locations.data}
            isWaiting
            onChange={empty('assetId')}
          />
          <ItemSelect
            {...{ control, label }}
            name="streamId"
            item="Audit Stream Type"
            missing="Ref: Audit Stream Type"
            items={streams.data}
            isWaiting
            onChange={empty('auditId')}
          />
          <ItemSelect
            {...{ control, label }}
            name="auditId"
            item="Audit"
            missing="Ref: Audit error"
            items={audits.currentData}
            isWaiting={audits.isFetching}
            disabled={isOutOfReach(audits)}
          />
          <ItemSelect
            {...{ control, label }}
            name="assetId"
            item="Asset"
            items={assets.currentData}
            isWaiting={assets.isFetching}
            disabled={isOutOfReach(assets)}
          />
          <ShortText control={control} name="assetName" text="Ref: Asset Name" label={label} />
        </div>
      </Card>
    </>
  )
}
