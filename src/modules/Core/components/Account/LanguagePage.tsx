/*
 * Lets the user choose the app's language and returns to the account page once it is applied.
 * `useLanguageChoice` holds the selection, so choosing an option changes nothing else until
 * `apply` runs. The button and the form's submit share that one function.
 */
import { useNavigate } from 'react-router'
import { Button } from '@/components/atoms/Button/Button'
import { Form } from '@/components/atoms/Form/Form'
import { Select } from '@/components/atoms/Select/Select'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { toLocale } from '@/helpers/dateTime'
import { sleep } from '@/helpers/misc/wait'
import { watchCaller } from '@/helpers/watchCaller'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { useLanguageChoice } from '../../hooks/useLanguageChoice'
import { languages } from '../../languages'
import { AccountTemplate } from './AccountTemplate'

/**
 * Each language appears under the name from its own entry, not a translated one. The code also
 * serves to mark the option's `lang`, so that screen readers can pronounce the name properly.
 */
const options = languages.map(({ code, name }) => ({ value: code, label: name }))

/** Gives the new texts time to load before the account page opens. */
const PAUSE_FOR_TEXTS = 100

export default function LanguagePage() {
  const label = useCoreTranslation('LanguagePage')
  const navigate = useNavigate()
  // The hook's `apply` stays inside `choice`, as the function below has the same name and wraps
  // it.
  const { code, setCode, isApplying, ...choice } = useLanguageChoice()

  async function apply() {
    // Created before the waiting starts, to tell afterwards whether the user is still here.
    const caller = watchCaller()
    await choice.apply()
    await sleep(PAUSE_FOR_TEXTS)
    // The user may have gone elsewhere during the request or the pause, and must not be pulled
    // back to the account page.
    if (caller.isOnPage()) navigate(pagePaths.Account)
  }
  return (
    <AccountTemplate
      title={label('Ref: Page title')}
      isForm
      actions={
        <Button loading={isApplying} onClick={apply}>
          {label('apply', { textTransform: 'capitalize' })}
        </Button>
      }
    >
      <Title tag={TitleTag.H1} size={TitleSize.HEADLINES}>
        {label('Ref: Page title')}
      </Title>
      <Card
        overTitle={{
          tag: TitleTag.H2,
          size: TitleSize.BODYMDEFAULT,
          children: label('Select in which language you would like to read our app'),
        }}
      >
        <Form onSubmit={apply}>
          <Select
            label={label('My language')}
            options={options}
            value={code}
            formatOptionLabel={({ value, label: name }) => <span lang={toLocale(value)}>{name}</span>}
            noOptionsMessage={() => label('Ref: No options')}
            onChange={({ value }) => setCode(value)}
          />
        </Form>
      </Card>
    </AccountTemplate>
  )
}
