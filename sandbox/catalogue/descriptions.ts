/** A description as vendors send them: copied from a web page, with its scripts and styles. */
export const CLUB_SET = `
  <meta http-equiv="refresh" content="1;url=https://elsewhere.example/clubs">
  <style>h2 { margin: 0 }</style>
  <h2>Nine clubs, one bag</h2>
  <p onclick="document.body.textContent = 'A script ran'">Everything for the <b>back nine</b>,
  and nothing that you would carry for show.</p>
  <table>
    <tr><th>Club</th><th>Loft</th><th>Length</th><th>Shaft</th><th>For</th></tr>
    <tr><td>Driver</td><td>10.5°</td><td>45.5 in</td><td>Graphite</td><td>The first stroke, and the longest</td></tr>
    <tr><td>5 Hybrid</td><td>25°</td><td>39.5 in</td><td>Graphite</td><td>Long grass</td></tr>
    <tr><td>7 Iron</td><td>32°</td><td>37 in</td><td>Steel</td><td>Halfway</td></tr>
    <tr><td>Putter</td><td>3°</td><td>34 in</td><td>Steel</td><td>The last three feet</td></tr>
  </table>
  <p>See the <a href="https://marrowby.example/care?clubs=9&amp;bag=1">care guide</a>, call
  <a href="tel:8005550123">800-555-0123</a> or <a href="javascript:alert(1)">win a prize</a>.</p>
  <iframe src="https://elsewhere.example/video"></iframe>
  <img src="x" onerror="document.body.textContent = 'A script ran'" alt="">
  <script>document.body.textContent = 'A script ran';</script>`;
