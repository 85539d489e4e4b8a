/*
 * Draws a list of sections that open and close under their title buttons. The group keeps track of
 * which sections are open, and the caller only sets the initial state. Each section registers with
 * the group under its id, and the two class names for titles are handed to all sections alike.
 */
import type { ReactNode } from 'react'
import { Button } from 'react-aria-components/Button'
import { Disclosure, DisclosurePanel } from 'react-aria-components/Disclosure'
import { DisclosureGroup } from 'react-aria-components/DisclosureGroup'
import { Heading } from 'react-aria-components/Heading'
import { ChevronDown24Icon } from '@/assets/icons/legacy/ChevronDown24Icon'
import { classNames } from '@/helpers/classNames'
import styles from './Accordion.module.css'

interface Section {
  /**
   * Has to be unique in the accordion: it is the React key, the key of the disclosure and what
   * `defaultOpenedSections` refers to.
   */
  id: string
  title: ReactNode
  content: ReactNode
  'data-testid'?: string
}

interface AccordionProps {
  sections: Section[]
  /**
   * When false, opening a section closes the one that was open.
   */
  allowMultipleSectionOpen?: boolean
  /**
   * Ids of the sections open at first. Read as a default, so changing it later does not open or
   * close anything.
   */
  defaultOpenedSections?: string[]
  titleCustomClass?: string
  /** Class name of each section's title button. */
  inheritStyles?: string
  'data-testid'?: string | undefined
}

export function Accordion({
  sections,
  allowMultipleSectionOpen = false,
  defaultOpenedSections = [],
  titleCustomClass,
  inheritStyles,
  'data-testid': testId,
}: AccordionProps) {
  return (
    <DisclosureGroup
      className={styles.accordion}
      allowsMultipleExpanded={allowMultipleSectionOpen}
      defaultExpandedKeys={defaultOpenedSections}
      data-testid={testId}
    >
      {sections.map(section => (
        <AccordionSection key={section.id} {...section} {...{ titleCustomClass, inheritStyles }} />
      ))}
    </DisclosureGroup>
  )
}

type TitleLook = Pick<AccordionProps, 'titleCustomClass' | 'inheritStyles'>

/**
 * The `trigger` slot is what makes the button toggle its disclosure. The chevron is hidden from
 * screen readers, as the button already tells whether the section is open.
 */
const AccordionSection = ({
  id,
  title,
  content,
  titleCustomClass,
  inheritStyles,
  'data-testid': testId,
}: Section & TitleLook) => (
  <Disclosure id={id} className={styles.section} data-testid={testId}>
    <Heading level={5} className={classNames('headlineXS', titleCustomClass)}>
      <Button slot="trigger" className={classNames(styles.title, inheritStyles)}>
        {title}
        <ChevronDown24Icon aria-hidden className={styles.mark} />
      </Button>
    </Heading>
    <DisclosurePanel className={styles.content}>{content}</DisclosurePanel>
  </Disclosure>
)
