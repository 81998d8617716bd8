import { type Check, listOf, optional, shape, text } from '../http/body';
import { type RequestContext, refuse, routes } from '../http/routes';
import { sessionOf } from '../http/sessions';
import { isRecommendRequest, recommend } from '../search/recommend';
import { productEntries } from '../search/records';
import { isSearchParameters, isSearchRequest, search } from '../search/search';

async function bodyOf<T>(c: RequestContext, check: Check<T>): Promise<T> {
  // The client library announces its JSON as plain text, so that browsers ask no permission.
  const body: unknown = JSON.parse(await c.req.text());
  return check(body) ? body : refuse(400, 'Invalid request: an index name or a list is missing');
}

/** The hosted search service. */
export const searchRoutes = routes()
  .basePath('/algolia/1/indexes')
  .use(async (c, next) => {
    const name = 'x-algolia-application-id';
    if (!c.req.header(name) && !c.req.query(name)) {
      refuse(403, 'Invalid Application-ID or API key');
    }
    await next();
  })
  .post('/:index/queries', async (c) => {
    const { requests } = await bodyOf(c, shape({ requests: listOf(isSearchRequest) }));
    return c.json({ results: requests.map((request) => search(c.var.world, request)) });
  })
  .post('/:index/query', async (c) => {
    const request = await bodyOf(c, isSearchParameters);
    return c.json(search(c.var.world, { ...request, indexName: c.req.param('index') }));
  })
  .post('/:index/objects', async (c) => {
    const isObject = shape({ indexName: text, objectID: text });
    const { requests } = await bodyOf(c, shape({ requests: listOf(isObject) }));
    const found = new Map(
      productEntries(c.var.world).map(({ record }) => [record.objectID, record]),
    );
    return c.json({ results: requests.map(({ objectID }) => found.get(objectID) ?? null) });
  })
  .post('/:index/recommendations', async (c) => {
    const { requests } = await bodyOf(c, shape({ requests: listOf(isRecommendRequest) }));
    return c.json({ results: requests.map((request) => recommend(c.var.world, request)) });
  });

/** Employees search through the mobile API, which answers in the same form. */
export const employeeSearchRoutes = routes()
  .post('/search/employees', async (c) => {
    sessionOf(c);
    return c.json(search(c.var.world, await bodyOf(c, isSearchRequest)));
  })
  .post('/search/employees/withSuggestions', async (c) => {
    sessionOf(c);
    const { world } = c.var;
    const request = await bodyOf(c, isSearchRequest);
    const more = await bodyOf(
      c,
      shape({
        suggestionsIndexName: text,
        popularFiltersIndexName: text,
        popularFilterString: optional(text),
      }),
    );
    const without = (key: string) => ({
      ...request,
      facetFilters: request.facetFilters?.filter((group) => ![group].flat()[0]?.includes(key)),
    });
    return c.json([
      search(world, request),
      search(world, { indexName: more.suggestionsIndexName, query: request.query }),
      search(world, { indexName: more.popularFiltersIndexName, filters: more.popularFilterString }),
      search(world, without('brand')),
      search(world, without('productType')),
    ]);
  });
