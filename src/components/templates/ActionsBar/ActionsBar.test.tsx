/*
 * Checks that two bars, one built from `Button` children and one from a list of actions, give the
 * same looks to the same buttons. Both render `BUTTONS` and are compared with `LOOKS` through the
 * test ids, which contain the look.
 */
import { expect, test } from 'vitest'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { renderInApp } from '@/components/testing/renderInApp'
import { BottomBar, BottomBarType } from '../BottomBar/BottomBar'
import { ActionsBar } from './ActionsBar'

const BUTTONS = [{ label: 'a' }, { label: 'b', look: ButtonLook.TERTIARY }, { label: 'c' }, { label: 'd' }]
/**
 * `c` is third, so it is tertiary: the own look of `b` doesn't pass the secondary one on to it.
 */
const LOOKS = ['primary', 'tertiary', 'tertiary', 'tertiary']

const bars = {
  'a bar around buttons': (
    <ActionsBar>
      <p>no button</p>
      <>
        {BUTTONS.map(({ label, look }) => (
          <Button key={label} look={look}>
            {label}
          </Button>
        ))}
      </>
    </ActionsBar>
  ),
  'a page’s list of actions': <BottomBar bottomBar={{ type: BottomBarType.ACTIONS_BAR, actions: BUTTONS }} />,
}

test.each(Object.entries(bars))(
  '%s gives looks by position, also after a button with its own',
  async (_, bar) => {
    const screen = await renderInApp(bar)
    const testIds = screen
      .getByRole('button')
      .elements()
      .map(button => button.getAttribute('data-testid'))
    expect(testIds).toEqual(LOOKS.map(look => `button-action-${look}`))
  },
)
