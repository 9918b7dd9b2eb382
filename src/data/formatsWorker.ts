// What they need is read once for the whole browser.
new Intl.NumberFormat().format(0);
new Intl.ListFormat().format([]);
close();
