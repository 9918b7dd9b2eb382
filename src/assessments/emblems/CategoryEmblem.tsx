import { type CategoryLook, categoryPictures } from './emblems';

/** The small picture beside a category's name. It fills its box. */
export function CategoryEmblem({ category, class: extra }: { category: CategoryLook; class?: string }) {
  const Picture = categoryPictures[category];
  return (
    <svg viewBox="0 0 100 100" class={extra} aria-hidden="true">
      <Picture />
    </svg>
  );
}
