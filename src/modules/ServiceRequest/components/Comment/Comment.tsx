import { useNavigate } from 'react-router'
import { FeedbackFormIllustration } from '@/assets/illustrations/FeedbackFormIllustration'
import { Button } from '@/components/atoms/Button/Button'
import { Textarea } from '@/components/atoms/Textarea/Textarea'
import { TitleTag } from '@/components/atoms/Title/Title'
import { Attachments } from '@/components/molecules/Attachments/Attachments'
import type { FileAttachment } from '@/components/molecules/Attachments/types'
import { Card } from '@/components/molecules/Card/Card'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { QueryPage } from '@/components/templates/QueryPage/QueryPage'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { decodeCharacterReferences } from '@/helpers/decodeCharacterReferences'
import { useKeptInput } from '@/helpers/hooks/useKeptInput'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { toSentAttachments } from '@/helpers/images/toSentAttachments'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { useServiceRequestCommentMutation } from '../../api/serviceRequestTolvApi'
import { getRequestPath } from '../../helpers/getRequestPath'
import { useServiceRequest } from '../../hooks/useServiceRequest'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import styles from './Comment.module.css'

const MAX_FILES = 2
const MAX_FILE_SIZE = 10_485_760

interface CommentInput {
  text: string
  attachments: FileAttachment[]
}

const noFiles: FileAttachment[] = []

function CommentForm({ id, requestTitle }: { id: string; requestTitle: string }) {
  const label = useServiceRequestTranslation('Comment')
  const navigate = useNavigate()
  const { user } = useLoginStatus()
  const { entries, change, hold, restart, isOnPages } = useKeptInput<CommentInput>(
    getRequestPath('Comment', id),
  )
  const { text = '', attachments = noFiles } = entries
  const [sendComment, { isLoading, isError, reset }] = useServiceRequestCommentMutation({ fixedCacheKey: id })

  async function submit() {
    hold()
    const { error } = await sendComment({
      serviceRequestId: id,
      commentBody: text,
      userName: [user.firstName, user.lastName].filter(Boolean).join(' '),
      images: toSentAttachments(attachments, 'id'),
    })
    if (error) return
    if (isOnPages()) navigate(getRequestPath('Details', id))
    restart()
  }

  return (
    <SimplePage title={label('Ref: Page title')}>
      <Container>
        <Column.Main>
          {isError && <SendingFailed onDismiss={reset} />}
          <Card overTitle={{ tag: TitleTag.H2, children: decodeCharacterReferences(requestTitle) }}>
            <div className={styles.form}>
              <Textarea
                id="commentBody"
                label={label('Ref: please update us with details')}
                required
                rows={5}
                value={text}
                onChange={(_event, changed) => change({ text: changed })}
              />
              <Attachments
                attachments={attachments}
                attach={changed => change({ attachments: changed })}
                maxFilesNum={MAX_FILES}
                maxFileSize={MAX_FILE_SIZE}
              />
            </div>
          </Card>
        </Column.Main>
        <Column.Complementary>
          <FeedbackFormIllustration />
        </Column.Complementary>
        <ActionsBar inMainColumn>
          <Button disabled={text === ''} loading={isLoading} onClick={submit}>
            {label('submit', { textTransform: 'capitalize' })}
          </Button>
        </ActionsBar>
      </Container>
    </SimplePage>
  )
}

/** Lets a user add something to an open request; each request has its own form. */
export default function Comment() {
  const label = useServiceRequestTranslation('Comment')
  const { id } = usePathParams<'id'>()
  return (
    <QueryPage query={useServiceRequest(id)} title={label('Ref: Page title')}>
      {({ displayTitle }) => <CommentForm key={id} id={id} requestTitle={displayTitle} />}
    </QueryPage>
  )
}
