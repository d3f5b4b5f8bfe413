import { st } from '@/locales'

export const nameTickets = (count: number) =>
  count === 1 ? st.tickets.singularName() : st.tickets.pluralName()
