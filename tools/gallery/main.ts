/** A page for developers that shows what the game is made of. It is no part of a release. */
document.body.innerHTML = "<h1>Gallery</h1>";
