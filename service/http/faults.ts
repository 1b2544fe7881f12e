export interface Fault {
  /** Answers with this status and does nothing. */
  status?: number;
  /** The texts that go with `status`. */
  errors?: string[];
  /** Answers with this body and does nothing. */
  answer?: unknown;
  /** The request never arrives. */
  silent?: boolean;
  /** The request is carried out, but its answer never arrives. */
  lost?: boolean;
  /** The connection is reset once this many bytes of the body have come. They are all that the route gets. */
  cutAfter?: number;
  /** The answer is made at once, and sent this many milliseconds later. */
  delay?: number;
}

type Planned = Fault & { until?: Promise<void> };

/** What is to go wrong with the coming requests, by the name of their route. */
export class Faults<Name extends string = string> {
  private readonly queued = new Map<string, Planned[]>();
  private readonly lasting = new Map<string, Fault>();

  /** One fault for each of the next requests. `{}` lets one pass. */
  next = (route: Name, ...faults: Planned[]) => {
    this.queued.set(route, [...(this.queued.get(route) ?? []), ...faults]);
  };

  /** The same fault for every request, until the returned function is called. */
  always = (route: Name, fault: Fault) => {
    this.lasting.set(route, fault);
    return () => void this.lasting.delete(route);
  };

  /** Keeps the next answer back until the returned function is called: a slow answer without a race. */
  hold = (route: Name, fault: Fault = {}) => {
    let release = () => {};
    this.next(route, { ...fault, until: new Promise(resolve => (release = resolve)) });
    return release;
  };

  take(route: string): Planned {
    return this.queued.get(route)?.shift() ?? this.lasting.get(route) ?? {};
  }

  clear() {
    this.queued.clear();
    this.lasting.clear();
  }
}
