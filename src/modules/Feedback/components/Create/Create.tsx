/*
 * Renders the feedback form with two blanks, a type and a category, followed by a date, a subject
 * and a comment. Everything the user enters lives in the kept input, and each control writes its
 * own field there through `change`. The details and the submit button appear once both blanks are
 * filled. Sending goes through `useSendFeedback`, which gets the same kept input.
 */
import { useState } from 'react'
import { FeedbackIllustration } from '@/assets/illustrations/FeedbackIllustration'
import { FormLine } from '@/components/atoms/Form/FormLine'
import { useMissingMarks } from '@/components/atoms/Form/useMissingMarks'
import { Input } from '@/components/atoms/Input/Input'
import { Textarea } from '@/components/atoms/Textarea/Textarea'
import { EMOJIS } from '@/config/constants'
import { useKeptInput } from '@/helpers/hooks/useKeptInput'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { useSetupOption } from '@/helpers/hooks/useSetupOptions'
import { SERVICE } from '@/modules/config/services'
import { useSite } from '@/modules/Core/hooks/useSite'
import { SwitchSite } from '@/modules/Sites/frontDoor'
import { modulePath, pagePaths } from '../../config'
import { useFeedbackTranslation } from '../../hooks/useFeedbackTranslation'
import { useRequestPath } from '../../hooks/useRequestPath'
import { useSendFeedback } from '../../hooks/useSendFeedback'
import { type FeedbackTypeName, feedbackTypes } from '../../types/feedback'
import { ExperienceDate } from '../FeedbackPage/ExperienceDate'
import { FeedbackPage } from '../FeedbackPage/FeedbackPage'
import { FillInTheBlanks } from '../FillInTheBlanks/FillInTheBlanks'
import { getCategories } from './getCategories'

/**
 * Any field can be absent until the user has entered it, so the component reads them with
 * defaults. A category may be kept while the type is chosen again: the details then stay on screen
 * with their input.
 */
interface CreateEntries {
  type: FeedbackTypeName
  /**
   * The category's name itself, as the site's setting has no ids. It is sent as the first part of
   * the title.
   */
  category: string
  /** The index of the blank that the user is filling in. */
  blank: number
  /**
   * Only set when the user picks a day; until then the moment the form opened counts.
   */
  feedbackDate: Date
  subject: string
  comment: string
}

/**
 * Each value does three jobs: it is the translation key of the label, the name that is sent, and
 * the key that finds the id in `feedbackTypes`. Changing one here means changing it in all three
 * places.
 */
const TYPES: { value: FeedbackTypeName; emoji: number }[] = [
  { value: 'Compliment type', emoji: EMOJIS.party },
  { value: 'Feedback type', emoji: EMOJIS.speech },
  { value: 'Complaint type', emoji: EMOJIS.confused },
]

export default function Create() {
  const label = useFeedbackTranslation('Create')
  const siteId = useSite({ throwWhenNoActiveSite: true })?.id ?? ''
  const input = useKeptInput<CreateEntries>(modulePath, siteId)
  // The initializer runs once, so the default date stays the same over all renders instead of
  // moving with the clock.
  const [openedAt] = useState(() => new Date())
  // `blank` starts at 0, the type. Choosing there stores the type and moves to 1, the category;
  // choosing that moves to 2, past the last blank, so none is open. Reopening a blank only sets
  // the index back and keeps both choices.
  const { type, category, blank = 0, feedbackDate = openedAt, subject = '', comment = '' } = input.entries
  const { change } = input
  const { sendFeedback, isSending } = useSendFeedback(input)

  const missing = useMissingMarks()
  // Undefined means that there is nothing to show, and the field's `hasError` follows from that.
  const subjectMessage = missing.mark(label('Subject'), !subject)
  const commentMessage = missing.mark(label('Comment'), !comment)

  const { isGuest } = useLoginStatus()
  const requestPath = useRequestPath()
  // The link to a request is only offered before a type is chosen, and not to guests.
  const canRequest = !type && !isGuest

  const types = TYPES.map(({ value, emoji }) => ({
    value,
    label: label(value, { replace: { emoji: String.fromCodePoint(emoji) } }),
  }))
  // A site without the setting gets the example categories. A setting of only separators, such as
  // " ; ", leaves the second blank with no options.
  const categories = getCategories(useSetupOption('categories', SERVICE.FEEDBACK).value)

  // Takes the type as a parameter because the one in the entries may still be undefined. With
  // category "Cafeteria" and subject "Cold soup" the title becomes "Cafeteria - Cold soup".
  const send = (type: FeedbackTypeName) =>
    sendFeedback({
      siteId,
      title: `${category} - ${subject}`,
      comment,
      feedbackType: { id: feedbackTypes[type], name: type },
      feedbackDate: feedbackDate.toISOString(),
    })

  return (
    <FeedbackPage
      label={label}
      illustration={<FeedbackIllustration />}
      requestPath={canRequest ? requestPath : undefined}
      submit={
        type && category
          ? {
              // The closure uses the type that the condition above has already proved to be set.
              onClick: () => send(type),
              onRefused: missing.show,
              disabled: !subject || !comment,
              loading: isSending,
            }
          : undefined
      }
      intro={
        <SwitchSite
          sentence={label('Ref: Switch site component intro sentence')}
          redirectTo={pagePaths.Create}
        />
      }
      sentence={
        <FillInTheBlanks
          sentence={label('Ref: Fill-in-the-blank sentence')}
          options={[types, categories.map(name => ({ value: name, label: name }))]}
          selectedOptions={[types.find(({ value }) => value === type)?.label, category]}
          current={blank}
          onReopen={blank => change({ blank })}
          handleChange={(blank, value) =>
            change({ blank: blank + 1, [blank === 0 ? 'type' : 'category']: value })
          }
        />
      }
      details={
        type &&
        category && (
          <>
            <ExperienceDate
              caption={label('Date of your experience')}
              value={feedbackDate}
              onChange={day => change({ feedbackDate: day })}
            />
            <FormLine>
              <Input
                id="subject"
                inputLabel={label('Subject')}
                required
                hasError={subjectMessage !== undefined}
                statusMessage={subjectMessage}
                value={subject}
                onInputChange={text => change({ subject: text })}
              />
            </FormLine>
            <Textarea
              id="comment"
              label={label('Comment')}
              required
              hasError={commentMessage !== undefined}
              comment={commentMessage}
              placeholder={label('Ref: Describe issue')}
              value={comment}
              onChange={(_event, text) => change({ comment: text })}
            />
          </>
        )
      }
    />
  )
}
