/*
 * Decides which reference lines, bands and annotations of a chart count, reports the others as
 * issues, and turns annotations into an export column. Drawing and validation use the same two
 * checks in the same order, so a reference that isn't drawn is reported.
 */
import {
  chartPointId,
  isFiniteNumber,
  type ChartAnnotation,
  type ChartColumn,
  type ChartDataset,
  type ChartIssue,
  type ChartReference,
  type ChartSpec,
} from './model';

/** The reference lines and bands to draw. If several have the same id, only the first one counts. */
export function chartReferences({ references = [] }: ChartSpec): ChartReference[] {
  const isFirst = firstClaims();
  // The id is claimed before the values are checked. An undrawable reference therefore still
  // blocks a later one with the same id.
  return references.filter(reference => isFirst(reference.id) && isDrawable(reference));
}

/** Returns a function that is true only at the first call with an id. */
function firstClaims(): (id: string) => boolean {
  // The set belongs to one returned function, so each pass over a list needs its own.
  const claimed = new Set<string>();
  return id => {
    const isFree = !claimed.has(id);
    claimed.add(id);
    return isFree;
  };
}

function isDrawable({ kind = 'line', value, to }: ChartReference): boolean {
  // A line needs only its value. Other kinds also need an end: from 5 to 5 there would be nothing
  // to fill.
  return isFiniteNumber(value) && (kind === 'line' || (isFiniteNumber(to) && to !== value));
}

export function validateChartReferences(dataset: ChartDataset, spec: ChartSpec): ChartIssue[] {
  const { references = [], annotations = [] } = spec;
  const pointIds = new Set(dataset.categories.map((_, row) => chartPointId(dataset, row)));
  const seriesIds = new Set(dataset.series.map(({ id }) => id));
  const isFirstReference = firstClaims();
  // Claims are separate from those of the references, so an annotation may share an id with a
  // reference.
  const isFirstAnnotation = firstClaims();
  // Asking also claims the id, so this must run once per annotation, in list order.
  const isPinned = ({ id, categoryId, seriesId }: ChartAnnotation): boolean =>
    isFirstAnnotation(id) && pointIds.has(categoryId) && seriesIds.has(seriesId);

  return [
    ...references
      .filter(reference => !(isFirstReference(reference.id) && isDrawable(reference)))
      .map(({ id }): ChartIssue => ({
        code: 'invalid-reference',
        message: `Reference "${id}" needs a unique id, a finite value and, for a band, a different finite end.`,
      })),
    ...annotations
      .filter(annotation => !isPinned(annotation))
      .map(({ id, seriesId }): ChartIssue => ({
        code: 'invalid-reference',
        seriesId,
        message: `Annotation "${id}" needs a unique id and an existing category and series.`,
      })),
  ];
}

/** The annotations as an export column; undefined if there are none. */
export function chartAnnotationColumn(
  dataset: ChartDataset,
  { annotations = [] }: ChartSpec,
  label: string,
): ChartColumn | undefined {
  const seriesIds = new Set(dataset.series.map(({ id }) => id));
  // Annotations on an unknown category need no filter here, because no row will match them.
  const pinned = annotations.filter(({ seriesId }) => seriesIds.has(seriesId));
  const values = dataset.categories.map((_, row) => {
    const pointId = chartPointId(dataset, row);
    const notes = pinned.filter(({ categoryId }) => categoryId === pointId);
    // Notes 'A' and 'B' on the same row become 'A; B'.
    return notes.length > 0 ? notes.map(note => note.label).join('; ') : null;
  });
  return values.some(value => value !== null) ? { id: '__notes', label, values } : undefined;
}
