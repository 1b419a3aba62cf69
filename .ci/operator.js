// A socket.io server that does what the operator in tests/Net/OperatorTests.cs does. It prints its address, then each join.
const server = require("http").createServer();
const io = require("socket.io")(server, { transports: ["websocket"] });
let joins = 0;

io.on("connection", socket => socket.on("JOIN_CHAT", () => {
  console.log(`join ${++joins}`);
  socket.emit("SERVER_JOIN_CHAT");
  socket.emit("SERVER_COMMAND_MESSAGE", "ios", "CONTROL_GOODS_ADMIN", "add|cat_leaf|1000");
  socket.emit("SERVER_COMMAND_MESSAGE", "all", "CONTROL_GOODS_ADMIN", joins === 1 ? "set|gold|100" : "set|gem|77");
  if (joins === 1) setTimeout(() => socket.conn.transport.socket.terminate(), 300);
}));

server.listen(0, "127.0.0.1", () => console.log(`http://127.0.0.1:${server.address().port}`));
