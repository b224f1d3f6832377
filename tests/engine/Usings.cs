global using System.Numerics;
global using ESI = ME.Data.SerializableDictionaries.ESI;
global using ME;
global using ME.Data;
global using Platform;

// A match lives in static state: one at a time.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
