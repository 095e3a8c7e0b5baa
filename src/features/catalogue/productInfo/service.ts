/*
 * Reads an item's pictures, features and descriptions from the server, one request for each
 * function. Each passes on the caller's abort signal and runs the answer through `arrayOf`.
 * Failures are not caught here, so they reach the caller.
 */
import { api } from '@/core/server/api';
import { arrayOf } from '@/core/server/lists';

import type { ItemDescription, ItemFeature, ItemImage, ItemTable } from './rules';

interface LegacyItem {
  marketAbbreviation: string;
  oemPartNumber: string;
  partNumber?: string;
}

/**
 * `referenceId` must be an id from the table that `tableName` names.
 */
export async function fetchItemImages(
  referenceId: string,
  tableName: ItemTable,
  signal?: AbortSignal,
): Promise<ItemImage[]> {
  const { data } = await api.prd.get('referenceImage', { params: { referenceId, tableName }, signal });
  return arrayOf(data);
}

/** The paths of old pictures, which are still stored under the manufacturer's number. */
export async function fetchLegacyImages(
  { marketAbbreviation, oemPartNumber, partNumber }: LegacyItem,
  signal?: AbortSignal,
): Promise<string[]> {
  // An empty part number is turned into undefined, so it isn't passed on as an empty text.
  const { data } = await api.prd.get('legacyItemImages', {
    params: { marketAbbreviation, oemPartNumber, partNumber: partNumber || undefined },
    signal,
  });
  return arrayOf(data);
}

/**
 * The property's name tells the server which kind of id it gets, so there is no `tableName` here.
 */
export async function fetchItemFeatures(
  item: { baseItemId: string } | { marketSourceBaseItemId: string },
  signal?: AbortSignal,
): Promise<ItemFeature[]> {
  const { data } = await api.prd.post('baseItemFeature/list', item, { signal });
  return arrayOf(data);
}

export async function fetchItemDescriptions(
  referenceId: string,
  tableName: ItemTable,
  signal?: AbortSignal,
): Promise<ItemDescription[]> {
  const { data } = await api.prd.get('referenceLangDesc', { params: { referenceId, tableName }, signal });
  return arrayOf(data);
}
