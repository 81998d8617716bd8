/**
 * Evaluates a formula by recursive descent instead of running it as code. `tokensOf` splits the
 * text, then `sum`, `product` and `value` consume the shared token list from the front, each
 * calling the next tighter level. The pattern is sticky and keeps its position between calls, so
 * each run must reset `lastIndex`.
 */
const TOKEN = /\s*(\d+(?:\.\d+)?|loanAmount|[-+*/()])/y;

function tokensOf(formula: string): string[] {
  const tokens: string[] = [];
  TOKEN.lastIndex = 0;
  // The pattern needs a token after whitespace, so trailing spaces would be refused.
  const text = formula.trimEnd();
  while (TOKEN.lastIndex < text.length) {
    const token = TOKEN.exec(text)?.[1];
    if (!token) throw new Error('The formula contains more than arithmetic');
    tokens.push(token);
  }
  return tokens;
}

/**
 * Calculates the installment for an amount. The service's formula can only contain arithmetic and
 * `loanAmount`.
 */
export function installmentOf(formula: string, loanAmount: number): string {
  const tokens = tokensOf(formula);
  const take = (...wanted: string[]) =>
    wanted.includes(tokens[0] ?? 'end') ? tokens.shift() : undefined;

  function value(): number {
    if (take('-')) return -value();
    if (take('(')) {
      const inner = sum();
      if (!take(')')) throw new Error('The formula has an unclosed bracket');
      return inner;
    }
    // A missing or misplaced token becomes NaN, which the final check refuses.
    const token = tokens.shift();
    return token === 'loanAmount' ? loanAmount : Number(token);
  }
  function product(): number {
    let result = value();
    for (let sign = take('*', '/'); sign; sign = take('*', '/')) {
      result = sign === '*' ? result * value() : result / value();
    }
    return result;
  }
  function sum(): number {
    let result = product();
    for (let sign = take('+', '-'); sign; sign = take('+', '-')) {
      result = sign === '+' ? result + product() : result - product();
    }
    return result;
  }

  const result = sum();
  // Leftover tokens mean two values without an operator, as in `loanAmount loanAmount`.
  if (tokens.length > 0 || !Number.isFinite(result)) throw new Error('The formula has no result');
  return result.toFixed(2);
}
