/*
 * Exposes the search functions through two routers that differ in how callers identify themselves:
 * the hosted one wants an application id, the employee one a session. Bodies are checked against
 * the shapes that the search modules export, then passed on with the current world.
 */
import { bodyOf, listOf, optional, shape, text } from '../http/body';
import { refuse, routes } from '../http/routes';
import { sessionOf } from '../http/sessions';
import { recommend, recommendRequest } from '../search/recommend';
import { productEntries } from '../search/records';
import { search, searchParameters, searchRequest } from '../search/search';

/** The hosted search service. */
export const searchRoutes = routes()
  .basePath('/algolia/1/indexes')
  .use(async (c, next) => {
    const name = 'x-algolia-application-id';
    // The id may come as a header or as a query parameter, and an empty one counts as absent. This
    // runs before the routes below because it is registered first.
    if (!c.req.header(name) && !c.req.query(name)) {
      refuse(403, 'Invalid Application-ID or API key');
    }
    await next();
  })
  .post('/:index/queries', async (c) => {
    const { requests } = await bodyOf(c, { requests: listOf(shape(searchRequest)) });
    return c.json({ results: requests.map((request) => search(c.var.world, request)) });
  })
  .post('/:index/query', async (c) => {
    const request = await bodyOf(c, searchParameters);
    // A single query names its index in the path, while batched ones name it in the body. Spread
    // first, the body can't override the path.
    return c.json(search(c.var.world, { ...request, indexName: c.req.param('index') }));
  })
  .post('/:index/objects', async (c) => {
    const isObject = shape({ indexName: text, objectID: text });
    const { requests } = await bodyOf(c, { requests: listOf(isObject) });
    // Indexing by id lets the answers follow the order of the requests, with null for each id that
    // isn't found.
    const found = new Map(
      productEntries(c.var.world).map(({ record }) => [record.objectID, record]),
    );
    return c.json({ results: requests.map(({ objectID }) => found.get(objectID) ?? null) });
  })
  .post('/:index/recommendations', async (c) => {
    const { requests } = await bodyOf(c, { requests: listOf(shape(recommendRequest)) });
    return c.json({ results: requests.map((request) => recommend(c.var.world, request)) });
  });

/** Employees search through the mobile API, which responds in the same format. */
export const employeeSearchRoutes = routes()
  .post('/search/employees', async (c) => {
    sessionOf(c);
    return c.json(search(c.var.world, await bodyOf(c, searchRequest)));
  })
  .post('/search/employees/withSuggestions', async (c) => {
    sessionOf(c);
    const { world } = c.var;
    const request = await bodyOf(c, searchRequest);
    const more = await bodyOf(c, {
      suggestionsIndexName: text,
      popularFiltersIndexName: text,
      popularFilterString: optional(text),
    });
    // Drops the filter groups on one attribute. Without 'brand', ['brand:Tarnfell',
    // ['productType:Tent']] becomes [['productType:Tent']]. A group can be a string or a list, and
    // its first entry decides.
    const without = (key: string) => ({
      ...request,
      facetFilters: request.facetFilters?.filter((group) => ![group].flat()[0]?.includes(key)),
    });
    // The results carry meaning by position, so their order must stay.
    return c.json([
      search(world, request),
      search(world, { indexName: more.suggestionsIndexName, query: request.query }),
      search(world, { indexName: more.popularFiltersIndexName, filters: more.popularFilterString }),
      search(world, without('brand')),
      search(world, without('productType')),
    ]);
  });
