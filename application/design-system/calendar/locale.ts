import { MONTH_NAMES } from '@/core/utils';

export const DAY_INITIALS = ['Dom', 'Seg', 'Ter', 'Qua', 'Qui', 'Sex', 'Sáb'] as const;

/** As "Março 2024". */
export const monthAndYear = (date: Date) => `${MONTH_NAMES[date.getMonth()]} ${date.getFullYear()}`;
