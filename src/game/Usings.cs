global using System.Numerics;
global using ME;
global using ME.Data;
global using Newtonsoft.Json;
global using Newtonsoft.Json.Linq;
global using Platform;
