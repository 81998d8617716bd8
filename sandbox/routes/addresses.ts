/*
 * Keeps a list of addresses for each customer id and serves the routes that read, add, change and
 * delete them. bookOf hands out the stored array itself, so the handlers edit it in place and need
 * no step to save it. Adding and changing share one function, which fills in the form's fields and
 * settles which address is the primary one.
 */
import { randomUUID } from 'node:crypto';
import { accounts } from '../accounts';
import { bodyOf, flag, optional, text } from '../http/body';
import { type RequestContext, refuse, routes } from '../http/routes';
import { sessionOf } from '../http/sessions';
import { perWorld, type World } from '../world';

export interface Address {
  addressId: string;
  address1: string;
  address2?: string;
  city: string;
  stateCode: string;
  zip: string;
  phone: string;
  firstName: string;
  lastName: string;
  fullName: string;
  primary: boolean;
  creationDate: string;
  lastModified: string;
}

const fields = {
  address1: text,
  address2: optional(text),
  city: text,
  zip: text,
  stateCode: text,
  phone: text,
  firstName: text,
  lastName: text,
  primary: optional(flag),
};

const PLACES = [
  { address1: '418 Larkspur Lane', city: 'Asheville', stateCode: 'NC', zip: '28801' },
  { address1: '27 Quarry Road', address2: 'Unit 5', city: 'Boone', stateCode: 'NC', zip: '28607' },
];

type Place = Pick<Address, 'address1' | 'address2' | 'city' | 'stateCode' | 'zip' | 'phone'>;
type Person = Pick<Address, 'firstName' | 'lastName'>;

/**
 * The address is marked as primary, which fits a book that starts with it alone. Callers that make
 * several have to override the flag.
 */
const atHome = ({ firstName, lastName }: Person, place: Place, since: string): Address => ({
  ...place,
  addressId: `address-${randomUUID().slice(0, 8)}`,
  firstName,
  lastName,
  fullName: `${firstName} ${lastName}`,
  primary: true,
  creationDate: since,
  lastModified: since,
});

/** Address books by customer id. Card holders and employees start with two addresses. */
const addressBooks = perWorld((world) => {
  const books = new Map<string, Address[]>();
  for (const { record } of accounts(world).values()) {
    // Other customers get an empty book when bookOf is first called for them.
    if (!record.hasQuorvelVisa && !record.employeeNumber) continue;
    // The app corrects numbers with a country code, except those of employees.
    const phone = record.employeeNumber ? '8285550143' : '+18285550143';
    // Both places start as primary in atHome. This leaves the flag on the second one only.
    const book = PLACES.map((place, i) => ({
      ...atHome(record, { ...place, phone }, '2021-04-02T15:00:00Z'),
      primary: i === 1,
    }));
    books.set(record.customerId, book);
  }
  return books;
});

/** Starts a new customer's address book with the address from the sign-up form. */
export function beginBook(world: World, customer: Person & { customerId: string }, place: Place) {
  const since = world.now().toISOString();
  addressBooks(world).set(customer.customerId, [atHome(customer, place, since)]);
}

/** The address book of the request's session. Guests have one too, for checkout. */
export function bookOf(c: RequestContext): Address[] {
  const { customerId } = sessionOf(c);
  const books = addressBooks(c.var.world);
  const book = books.get(customerId) ?? [];
  // A new, empty book has to be stored, or an address pushed to it would be lost after the
  // request.
  books.set(customerId, book);
  return book;
}

const findIn = (book: Address[], id: string): Address =>
  book.find(({ addressId }) => addressId === id) ?? refuse(404, 'There is no such address');

async function change(c: RequestContext, address: Partial<Address>): Promise<Address> {
  // The body is read before anything changes, so a body that is refused leaves the other
  // addresses' flags alone.
  const body = await bodyOf(c, fields);
  const book = bookOf(c);
  if (body.primary) for (const other of book) other.primary = false;
  // The flag sent wins, then the one the address had, and a new address without either is primary
  // only if the book is empty. So the first address becomes primary by itself and the second
  // doesn't.
  return Object.assign(address, body, {
    primary: body.primary ?? address.primary ?? book.length === 0,
    fullName: `${body.firstName} ${body.lastName}`,
    lastModified: c.var.world.now().toISOString(),
  }) as Address;
}

export const addressesRoutes = routes()
  .get('/account/addresses', (c) => c.json(bookOf(c)))
  .post('/account/addresses', async (c) => {
    const address = await change(c, {
      addressId: `address-${randomUUID().slice(0, 8)}`,
      creationDate: c.var.world.now().toISOString(),
    });
    // The push has to follow the change, which looks at the book's length without the new address.
    bookOf(c).push(address);
    return c.json(address);
  })
  .put('/account/addresses/:id', async (c) =>
    c.json(await change(c, findIn(bookOf(c), c.req.param('id')))),
  )
  .delete('/account/addresses/:id', (c) => {
    const book = bookOf(c);
    // findIn refuses an unknown id before the splice. Otherwise indexOf would give -1, and the
    // last address would be removed.
    book.splice(book.indexOf(findIn(book, c.req.param('id'))), 1);
    return c.body(null, 204);
  });
