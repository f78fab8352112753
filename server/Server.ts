/*
 * Answers HTTP requests and chat sockets on one port and hands game requests to one `World` per
 * API base path. A request passes the connection check, then its path decides between static files
 * and the API. For the API, the body is read first, and the scheduler then runs the world's work
 * under the client's network. Refusals become ordinary replies with a code, while other errors end
 * as status 500. A timer drives the upkeep of all worlds, which share the settings and rules but
 * not a database.
 */
import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { WebSocketServer } from "ws";
import type { Reply } from "../src/net/api/Api";
import { addressOf, networkOf } from "./accounts/visitors";
import type { Visitor } from "./Context";
import { Connections } from "./costs/Connections";
import { Scheduler } from "./costs/Scheduler";
import { Rules } from "./Rules";
import { Refusal } from "./refuse";
import { DEFAULTS, type Settings } from "./Settings";
import { StaticFiles } from "./StaticFiles";
import { serveChat } from "./talk/chat";
import { World } from "./World";
import { encodeReply, readBody, readEnvelope } from "./wire";

/** Milliseconds. On a slow line a save takes long to arrive; the client gives up after a minute. */
const LIMITS = { headersTimeout: 10_000, requestTimeout: 60_000, connectionsCheckingInterval: 5000 };
/**
 * Bytes: 16 << 10 is 16,384.
 */
const MOST_FRAME = 16 << 10;

/** Page, API and chat socket on one port, over one database file; the test API has a game of its own beside it. */
export class Server {
    private readonly http = createServer(LIMITS, (request, response) => this.serve(request, response));
    private readonly chat = new WebSocketServer({
        server: this.http,
        path: "/wss/",
        maxPayload: MOST_FRAME,
        // each takes a hundred times its bytes in memory until the last has come
        maxFragments: 10,
        verifyClient: ({ req }, open) => void this.scheduler.run(this.networkOf(req), async () => open(true)),
    });
    private readonly connections = new Connections(this.http, this.chat);
    /**
     * `verifyClient` above refers to this later field; that works because it runs when a socket
     * arrives, after construction. `connections` has no such delay and must stay below `http` and
     * `chat`.
     */
    private readonly scheduler = new Scheduler();
    private readonly frames: string;
    private readonly files: StaticFiles;
    /**
     * Keyed by base path, "/server/api/" or "/test/api/"; `world` fills it on demand.
     */
    private readonly worlds: Record<string, World> = {};
    private readonly settings: Settings;
    readonly rules: Rules;
    private readonly timer: NodeJS.Timeout;
    private isWarned = false;

    constructor(
        private readonly file: string,
        folders: string[],
        settings: Partial<Settings> = {},
    ) {
        this.settings = { ...DEFAULTS, ...settings };
        this.files = new StaticFiles(folders);
        const { tables, origins } = this.settings;
        // Leaves out origins that do not fit into the header, such as "null". A space, semicolon
        // or comma inside one would start another source or directive.
        this.frames = `frame-ancestors 'self' ${origins.filter(origin => /^https?:\/\/[^\s;,]+$/.test(origin)).join(" ")}`;
        // Given tables replace only the document; the lords still come from the folders.
        this.rules = tables ? new Rules(tables, Rules.load(folders).lords) : Rules.load(folders);
        // Opens the main game at once, so a database that cannot be opened makes the constructor
        // throw instead of the first request.
        this.world("/server/api/");
        this.chat.on("connection", (socket, request) => {
            const network = this.networkOf(request);
            serveChat(Object.values(this.worlds), socket, work => this.scheduler.run(network, work));
        });
        this.http.on("connection", () => this.scheduler.welcome());
        // `unref` keeps this timer from holding the process alive by itself.
        this.timer = setInterval(() => this.look(), 1000).unref();
    }

    /** Gives the address of the game. */
    async listen(port = 0): Promise<string> {
        // With port 0 the system picks a free port, so the next line asks the socket for the real
        // number. A port in use rejects the promise.
        await new Promise<void>((done, fail) => this.http.once("error", fail).listen(port, done));
        return `http://localhost:${(this.http.address() as AddressInfo).port}`;
    }

    /** The game's time, which the command "time" may have moved. */
    now(): number {
        return this.world("/server/api/").now();
    }

    /** Runs the upkeep now instead of at the next minute. */
    async pass(): Promise<void> {
        for (const { upkeep } of Object.values(this.worlds)) await upkeep.pass();
    }

    /** Answered requests are on the disk; clients repeat the others later. */
    close(): void {
        // The worlds close last, once no connection can bring new work. Chat sockets are
        // terminated one by one because `chat.close()` leaves them open and `closeAllConnections`
        // passes over upgraded connections.
        clearInterval(this.timer);
        for (const socket of this.chat.clients) socket.terminate();
        this.chat.close();
        this.http.close();
        this.http.closeAllConnections();
        for (const world of Object.values(this.worlds)) world.close();
    }

    private world(base: string): World {
        const { file } = this;
        // "game.db" becomes "game-test.db", and "game" becomes "game-test". ":memory:" needs no
        // other name, as each connection to it opens a separate database.
        const own = base === "/test/api/" && file !== ":memory:" ? file.replace(/(\.\w+)?$/, "-test$1") : file;
        this.worlds[base] ??= new World(own, this.settings, this.rules);
        return this.worlds[base];
    }

    private networkOf(request: IncomingMessage): string {
        return networkOf(addressOf(request, this.settings.proxies));
    }

    /**
     * Nobody awaits this promise, so every error has to be caught in here.
     */
    private async serve(request: IncomingMessage, response: ServerResponse): Promise<void> {
        try {
            const address = addressOf(request, this.settings.proxies);
            if (!(await this.connections.accept(response, address))) return;
            const path = (request.url ?? "/").split("?")[0];
            // "/server/api/getstamp?x=1" gives the base "/server/api/" and the route "getstamp".
            // Any other path leaves both undefined and goes to the static files.
            const [, base, route] = /^(\/(?:server|test)\/api\/)(.*)$/.exec(path) ?? [];
            // While testing is off, the test path counts as a file path, so no request can create
            // the test database.
            if (!base || (base === "/test/api/" && !this.settings.testing)) {
                if (request.headers["sec-websocket-key"]) this.missUpgrade();
                response.setHeader("Content-Security-Policy", this.frames);
                // The `await` matters: without it a rejection would bypass the `catch` below.
                return await this.scheduler.run(networkOf(address), async () => this.files.serve(request, response, path));
            }
            // Set before the method is checked, so that replies to OPTIONS carry the headers too.
            this.allowOrigin(request, response);
            if (request.method !== "POST") {
                const code = request.method === "OPTIONS" ? 204 : 405;
                return await this.scheduler.run(networkOf(address), async () => void response.writeHead(code).end());
            }
            const reply = await this.answer(base, route, request, response, address);
            // Refusals also have status 200; the client finds their code in the reply. The headers
            // are written only now because the handler may still set a cookie.
            response.writeHead(200, { "Content-Type": "text/plain", "Cache-Control": "no-store" }).end(encodeReply(reply));
        } catch (error) {
            // A destroyed response means that the client has gone, which is not worth a log entry.
            if (!response.destroyed) console.error(request.url, error);
            // the client then offers to retry
            if (!response.headersSent) response.writeHead(500);
            response.end();
        }
    }

    private async answer(base: string, route: string, request: IncomingMessage, response: ServerResponse, address: string): Promise<Reply> {
        const world = this.world(base);
        const secure = request.headers["x-forwarded-proto"] === "https" ? "; Secure" : "";
        // The ticket must follow the start of the header or "; ", so a cookie named "myticket"
        // does not match.
        const visitor: Visitor = {
            address,
            ticket: /(?:^|; )ticket=([\w-]+)/.exec(request.headers.cookie ?? "")?.[1] ?? "",
            // 604,800 seconds are seven days. Browsers may drop a Secure cookie that arrives over
            // plain HTTP, hence the flag only for HTTPS.
            cookie: value => response.setHeader("Set-Cookie", `ticket=${value}; Max-Age=604800; HttpOnly; SameSite=Lax${secure}`),
        };
        try {
            // Read outside the scheduler, so a slow upload does not take up a turn; parsing the
            // envelope happens inside.
            const body = await readBody(request, world.startUpload);
            return await this.scheduler.run(networkOf(address), async () => world.answer(route, readEnvelope(body), visitor));
        } catch (error) {
            // Catches refusals of the body or the envelope. Those of handlers have already become
            // replies in `World.answer`.
            if (error instanceof Refusal) return { code: error.code, content: error.message, timestamp: world.now() };
            throw error;
        }
    }

    /** Warns once when a WebSocket arrives as a plain request, so that the chat cannot open. */
    private missUpgrade(): void {
        if (!this.isWarned) console.warn("chat cannot connect: the proxy must pass on the headers Upgrade and Connection, by HTTP/1.1");
        this.isWarned = true;
    }

    private allowOrigin(request: IncomingMessage, response: ServerResponse): void {
        const origin = request.headers.origin;
        // Without these headers the browser withholds the reply from the foreign page. The origin
        // is repeated literally because a wildcard is not valid with credentials, and `Vary` stops
        // caches from reusing the reply for another origin.
        if (!origin || !this.settings.origins.includes(origin)) return;
        response.setHeader("Access-Control-Allow-Origin", origin);
        response.setHeader("Access-Control-Allow-Credentials", "true");
        response.setHeader("Vary", "Origin");
    }

    /** Called every second. */
    private look(): void {
        this.connections.look();
        for (const world of Object.values(this.worlds)) world.upkeep.look();
    }
}
