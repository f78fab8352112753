import type { BaseReq } from "./BaseReq";
import { HttpProxy } from "./HttpProxy";

/** Sends a request and waits for what its callback gets; null when it ends without an accepted reply. */
export function ask<Result extends unknown[], Values extends unknown[]>(
    request: BaseReq<Result> & { send?(...values: Values): void },
    ...values: Values
): Promise<Result | null> {
    return new Promise(done => {
        request.initCallback(
            (...result) => done(result),
            null,
            () => done(null),
        );
        if (request.send) request.send(...values);
        else HttpProxy.instance.send(request, false);
    });
}
