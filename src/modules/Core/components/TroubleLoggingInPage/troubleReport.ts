/*
 * Defines the values of the login trouble form and converts them into the two shapes in which they
 * can be sent. The fields and their order come from the brand's configuration, which also shapes
 * the feedback comment.
 */
import type { Label } from '@/helpers/hooks/useLabel'
import { feedbackTypes } from '@/modules/Feedback/frontDoor'
import { troubleLoggingInConfig, type TroubleLoggingInField } from '../../pageConfig'

export type TroubleForm = Partial<Record<TroubleLoggingInField, string>>

export const troubleFields = Object.keys(troubleLoggingInConfig.formFields) as TroubleLoggingInField[]

export const getEmptyForm = (): TroubleForm => Object.fromEntries(troubleFields.map(field => [field, '']))

/** One line for the language and one for each field of the brand's form. */
export function writeComment(values: TroubleForm, languageCode: string, label: Label) {
  // `||` rather than `??`, because a field left blank holds an empty string and must also read
  // "none provided".
  const lines = troubleFields.map(
    field => `${label(`Ref: Feedback Content - ${field}`)}: ${values[field] || 'none provided'}`,
  )
  return [`Language: ${languageCode}`, ...lines].join(', \n')
}

export const toFeedback = (values: TroubleForm, languageCode: string, label: Label) => ({
  title: label('I have trouble logging in'),
  comment: writeComment(values, languageCode, label),
  feedbackType: { id: feedbackTypes['Feedback type'], name: 'Feedback type' },
  feedbackDate: new Date().toISOString(),
  withAccessToken: false,
})

/**
 * Takes just these four fields; anything else in the form is dropped. The form's `whatVillage` is
 * sent as `village`.
 */
export const toSupportEmail = ({
  email = '',
  fullName = '',
  employer = '',
  whatVillage = '',
}: TroubleForm) => ({
  email,
  fullName,
  employer,
  village: whatVillage,
})
