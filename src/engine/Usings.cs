global using System.Numerics;
global using ME.Data;
global using Platform;
global using ESI = ME.Data.SerializableDictionaries.ESI;
global using cFormationOptions = ME.cFormation.cFormationOptions;
global using cFormationParams = ME.cFormation.cFormationParams;
