import { expect } from "vitest";
import { WebSocket } from "ws";
import type { Grant } from "../../src/net/api/store";
import { cookieFetch } from "./cookieFetch";

/** The day on which most tests play, at this hour. */
export const at = (hour: number, day = 10, minute = 0): number => new Date(2026, 4, day, hour, minute).getTime();

export interface Answer {
    code: number;
    // biome-ignore lint/suspicious/noExplicitAny: each route answers in its own form
    content: any;
    timestamp: number;
    // biome-ignore lint/suspicious/noExplicitAny: as the content
    meanwhile?: any;
}

/** A browser: sends exactly what the client sends, and keeps the login cookie. */
export class Player {
    uid = 0;
    sid = 1;
    token = "";
    private saves = 0;
    private readonly fetch = cookieFetch();

    constructor(
        readonly url: string,
        readonly name = "刘备",
        private readonly api = "server",
    ) {}

    async post(route: string, body: string): Promise<Answer> {
        const reply = await this.fetch(`${this.url}/${this.api}/api/${route}`, { method: "POST", body });
        expect(reply.status).toBe(200);
        return JSON.parse(Buffer.from(await reply.text(), "base64").toString());
    }

    /** Without a token. */
    open(route: string, content: unknown = ""): Promise<Answer> {
        return this.post(route, `data=${encodeURIComponent(Buffer.from(JSON.stringify(content)).toString("base64"))}`);
    }

    send(route: string, content: unknown = ""): Promise<Answer> {
        return this.open(route, { token: this.token, content });
    }

    /** For requests that must be accepted; gives the content. */
    async get(route: string, content: unknown = "") {
        const answer = await this.send(route, content);
        expect(answer, route).toMatchObject({ code: 0 });
        return answer.content;
    }

    async register(username: string, password = "secret-1"): Promise<this> {
        const { code, content } = await this.open("register", { channel: 0, username, password });
        expect(code).toBe(0);
        this.uid = content.uid;
        return this;
    }

    async login(username: string, password = "secret-1"): Promise<this> {
        this.uid = (await this.open("login", { channel: 0, username, password })).content.uid;
        return this;
    }

    /** Opens the save; gives the reply's content. */
    async enter() {
        const answer = await this.open("loginstore", { sid: this.sid, uid: this.uid });
        expect(answer).toMatchObject({ code: 0 });
        this.token = answer.content.token;
        return answer.content;
    }

    /** A new account with a role and its first save. */
    async create(username: string, level = 30): Promise<this> {
        await this.register(username);
        await this.enter();
        await this.get("createstore", { nickname: this.name, data: this.save(level) });
        return this;
    }

    save(level = 30, vipExp = 0): string {
        const heroes = Array.from({ length: 12 }, (_, i) => [
            [401 + i, level, 2, 0, 1, 5, 90, 3, 0],
            "11&3|12&1",
            [[0, 1, 1, "0&0|0&0|0&0|0&0|0&0", ""]],
            null,
        ]);
        const main = {
            base: [level, 1, 0, 2],
            hero: heroes,
            karma: "1",
            npc: "100&5",
            talent: "",
            gongfa: null,
            pet: [],
            fashion: "",
            union: 0,
        };
        const group = [[], [], [], [1, 2, 3, 0], []];
        return JSON.stringify({ uid: this.uid, mark: `18&1|22&${vipExp}|23&100`, lord: { main, group, energy: 80 }, good: "1001&5&0" });
    }

    /** Saves, and confirms grants whose goods are in the save. */
    saveNaming(held: Grant[], vipExp = 0): Promise<Answer> {
        return this.open("savestore", { token: this.token, content: this.save(30, vipExp), no: ++this.saves, held });
    }

    /** A score of the duel, with two teams of heroes with this rating each. */
    duel(score: number, rating = 29_000) {
        const team = (from: number) => Array.from({ length: 5 }, (_, i) => `${401 + from + i}&2&${rating}&401`).join("|");
        const extra = JSON.stringify([this.name, 401, "1&2&3&0", team(0), team(5), "3天", 648, 30]);
        return { index: 1, score, isOver: 1, pageNum: 10, extra };
    }

    /** Opens the chat: `next` waits for the next message of a route. */
    async chat(token = this.token) {
        const socket = new WebSocket(`${this.url.replace("http", "ws")}/wss/`);
        const frames: { route: string; content: unknown }[] = [];
        socket.on("message", data => frames.push(JSON.parse(decodeURIComponent(String(data)))));
        await new Promise(done => socket.once("open", done));
        const say = (route: string, content: unknown) => socket.send(encodeURIComponent(JSON.stringify({ token, route, content })));
        const next = async (route: string) => {
            await expect.poll(() => frames.some(frame => frame.route === route), { interval: 2 }).toBe(true);
            return frames.splice(
                frames.findIndex(frame => frame.route === route),
                1,
            )[0].content;
        };
        say("socket.loginchat", 999);
        return { socket, say, next, frames };
    }
}
