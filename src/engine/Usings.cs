global using System.Numerics;
global using ME;
global using ME.Data;
global using Platform;
global using ESI = ME.Data.SerializableDictionaries.ESI;
