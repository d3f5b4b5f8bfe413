/** Complete records for the sandbox's world, of which a test names only what it needs. */
export { addAnnouncement } from '../../sandbox/worlds/builders/announcement'
