import { BaseReq } from "./BaseReq";
import { Session } from "./Session";

/** A request of a player whose save is open. */
export class TokenReq<Result extends unknown[] = [content: unknown]> extends BaseReq<Result> {
    override get sendData(): string {
        return JSON.stringify({ token: Session.token(), content: this.source_data });
    }
}
