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
