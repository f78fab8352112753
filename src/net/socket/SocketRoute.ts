/** The messages of the WebSocket: the first four are sent by the client, the others by the server. */
export const SocketRoute = {
    LOGINCHAT: "socket.loginchat",
    CHAT: "socket.chat",
    READ: "socket.read",
    PING: "socket.ping",
    ERROR100: "socket.error100",
    ERROR101: "socket.error101",
    BROADCAST_CHAT: "broadcast.chat",
    BROADCAST_STATUS: "broadcast.chatstatus",
    BROADCAST_APPLY: "broadcast.apply",
} as const;
