console.log("subRes loaded;");
// QQ has been seen to take a part for broken whose script exports nothing.
if (typeof module !== "undefined") module.exports = {};
