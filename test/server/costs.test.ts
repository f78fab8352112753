import { EventEmitter } from "node:events";
import { expect, test } from "vitest";
import { Connections } from "../../server/costs/Connections";
import { Paces } from "../../server/costs/Paces";

test("when memory runs short, whoever holds most is cut off and nobody else", () => {
    const http = Object.assign(new EventEmitter(), { setTimeout: () => {} });
    const connections = new Connections(http as never, new EventEmitter() as never);
    const connect = (remoteAddress: string, megabytes: number) => {
        const socket = Object.assign(new EventEmitter(), {
            remoteAddress,
            writableLength: megabytes << 20,
            gone: false,
            destroy: () => {},
        });
        socket.destroy = () => {
            socket.gone = true;
            socket.emit("close");
        };
        http.emit("connection", socket);
        return socket;
    };
    const school = Array.from({ length: 100 }, () => connect("10.0.0.1", 1));
    const greedy = Array.from({ length: 200 }, () => connect("10.0.0.2", 1));
    connections.look();
    expect([...school, ...greedy].some(({ gone }) => gone)).toBe(false);
    greedy.push(connect("10.0.0.2", 1000));
    connections.look();
    expect([...school, ...greedy].filter(({ gone }) => gone)).toEqual([greedy.at(-1)]);
});

test("what strangers make the server count takes no more and more memory", () => {
    const paces = new Paces();
    for (let i = 0; i <= 100_000; i++) paces.allows("line0", `somebody ${i}`, 0);
    expect(["somebody 0", "somebody 100000"].map(who => paces.allows("line0", who, 0))).toEqual([true, false]);
});
