export { Alert, type AlertProps } from './Alert';
export { CardListItem, type CardListItemProps } from './CardListItem';
export { InfoCard, type InfoCardProps } from './InfoCard';
export {
  iconColorsEnum,
  mappedIconBGColors,
  mappedIconColors,
  ThemedIcon,
  type IconColors,
  type ThemedIconProps,
} from './ThemedIcon';
export {
  Accordion,
  accordionHeaderStatusEnum,
  AccordionHeaderEditStatusEnum,
  accordionThemeConfig,
  type AccordionHeaderProps,
} from './Accordion';
export { AccordionBasic, type AccordionBasicProps } from './AccordionBasic';
export { CardContentWrapper, CardIcon } from './CardRows';
export { Carousel, type CarouselProps } from './carousel/Carousel';
export { Pager, type PagerProps } from './carousel/Pager';
export { usePager, type PagerOptions } from './carousel/usePager';
export { CopyPaste, type CopyPasteProps } from './CopyPaste';
export { BulletsPagination, type BulletsPaginationProps } from './BulletsPagination';
export { CustomChip, type CustomChipProps } from './CustomChip';
export { HeaderCard, type HeaderCardProps } from './HeaderCard';
export { IconBox, type IconBoxProps } from './IconBox';
export { ListOptions, type OptionRow } from './ListOptions';
export { InfiniteListLoading } from './InfiniteListLoading';
export { ListEmptyState, ListEmptyStateImage } from './ListEmptyState';
export { PlanChip, type PlanChipProps } from './PlanChip';
export { Section, type SectionProps } from './Section';
export { SelectUnitCard } from './SelectUnitCard';
export { Shortcut, type ShortcutItem, type ShortcutProps } from './Shortcut';
export { StepperProgressBar, type StepperProgressBarProps } from './StepperProgressBar';
export { StatusTrail, StatusTrailDrawer, type StatusTrailDrawerProps, type StatusTrailProps } from './StatusTrail';
export { SwitchButton, SwitchThemes, type SwitchButtonProps } from './SwitchButton';
export { TextBox, valueFirst, type TextBoxProps } from './TextBox';
export { ThemedCard, type ThemedCardProps } from './ThemedCard';
export { Timeline, type TimelineProps } from './Timeline';
export { formatDateOnly, formatDateTimeline, formatDateWithDayWeek } from './timelineDates';
