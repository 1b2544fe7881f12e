import type { Post } from '@/foundation/records';
import type { Time, Wall } from '@/foundation/time';
import type { Section } from '@/kit/list';

/** The days of the month in the order of the answer. A post that was moved to another month is left out. */
export function daySections(time: Time, posts: readonly Post[], month: Wall): Section<Post>[] {
  return Object.values(time.groupByDay(posts, post => post.scheduled_at)).flatMap(data => {
    const day = time.wall(data[0]?.scheduled_at);
    if (!day.isSame(month, 'month')) return [];
    const name = time.localizeDate(day, 'dddd MMM DD');
    return [{ title: name.charAt(0).toUpperCase() + name.slice(1).toLowerCase(), data }];
  });
}

/** The last post whose time has come, or else the first that waits for its time. */
export function presentPost(time: Time, sections: readonly Section<Post>[], now: number) {
  const posts = sections.flatMap(({ data }) => data);
  return posts.findLast(post => post.scheduled_at && time.instant(post.scheduled_at) <= now) ?? posts[0];
}
