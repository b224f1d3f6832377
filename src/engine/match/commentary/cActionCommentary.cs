namespace ME;

/// <summary>
/// The lines that may be said of an incident in open play. Each row has the conditions that must hold, those that are looked
/// at, and its keys. A draw counts through rows and keys in this order.
/// </summary>
public static class cActionCommentary
{
    #pragma warning disable format // aligned by hand
    public static readonly cNewComm[] Save = Table("savec-",
        (  0,   4, "HSW-1 HSP-1 HSP-3 HCW-0 HCW-1 HCW-2 HCP-0 HCP-3 HCP-7 LSW-4-0 LSW-11 LSP-3 SLOT-3 SLOT-4 SLOT-5 SLOT-6 "
                 + "PENCH-0 PENCH-4 PENSL-8 FKH-1 FKH-3 FKH-5"),
        (  4,   6, "HSW-2 HCP-2 LSW-13 LCW-0 PENCH-1 PENCL-6 PENCL-8 PENSL-2"),
        (  0,   6, "HSW-3 LCW-3"),
        (  4,   4, "HSW-4 HSW-6 HSP-5 HCW-3 HCW-5 HCW-6 HCW-7 HCW-8 HCP-4 HCP-6 LSW-1 LSW-2 LSP-8 LCW-7 LCP-2 PENCH-5 "
                 + "PENCL-2"),
        (  2,   6, "HSW-5 HSP-4 HSP-6 LSW-12 LSP-1 PENSH-6 FKH-4 FKL-1"),
        (  6,   6, "HSW-7 LSW-9"),
        (  2,   2, "HSW-8 HSP-0 HSP-2 HSP-9-0 LSW-3 LSW-5 LSP-4 LSP-6 LCP-4 SLOT-1 PENSH-0 PENSH-1 PENSH-3 PENSL-0 PENSL-1 "
                 + "PENSL-5 PENSL-7 FKH-0 FKH-2"),
        (  0,   0, "HSW-9 HSW-10 HSP-7 HSP-8 HCP-1 HCP-8 LSW-4-1 LSP-0 LCW-5 LCW-6 SLOT-2 PENCH-2 PENCH-3 PENCH-6 PENCL-3 "
                 + "PENCL-5 PENSH-2 PENSH-4 PENSH-5 PENSL-6 FKL-0 FKL-3"),
        ( 16,  20, "HSP-9-1-0 HSP-9-1-3"),
        (  8,  12, "HSP-9-1-1 HSP-9-1-2"),
        ( 36,  36, "HCW-4"),
        ( 32,  32, "HCW-9"),
        ( 64,  68, "LSW-0"),
        (  2,  34, "LSW-6 LSP-5 PENSL-4"),
        (  0,   2, "LSW-7 PENCL-7"),
        (  4,  36, "LSW-10 LCW-2 LCW-4"),
        (  0,  36, "LSP-2 LSP-7 LCW-1 LCP-0 LCP-5 SLOT-0 PENCL-0 PENCL-1 PENCL-4 FKL-2"),
        (  0,  32, "LCP-1 PENSL-3"));

    public static readonly cNewComm[] Goal = Table("goalc-",
        (  2,   2, "HSW-0 HSP-0 LSW-8 PENSH-10 PENSL-3"),
        ( 16,  16, "HSW-1 HSW-10-0 HSP-18-0 PENCH-2 FKH-5-0"),
        (  0,  32, "HSW-2 HSW-10-1 HSP-1 HSP-15 HCW-7-0 HCW-8-0 HCP-1 HCP-8 LSW-0 LSW-3-1 LSP-0 LSP-4 LSP-5 LCW-6 PENCL-4 "
                 + "PENSH-0 PENSH-6 PENSL-8 FKL-0"),
        ( 16,  50, "HSW-3"),
        (  8,  46, "HSW-4-0 HCW-10-0 HCW-13-0 LCP-4 CORNER_GOAL-1"),
        (  0,   6, "HSW-4-1 HSW-8 HSP-2 HSP-7 HSP-8 HSP-18-1 HSP-19 HCW-2 HCW-8-1 HCP-6 LSP-9 LCP-11 PENCH-1 PENSH-4 "
                 + "CORNER_GOAL-0"),
        ( 16,  48, "HSW-5 HSP-16 LSP-3 LSP-6 LSP-11 LCP-2"),
        ( 10,  42, "HSW-6"),
        (208, 246, "HSW-7"),
        (  0,  38, "HSW-9 HSP-5 HSP-6 HSP-12 HSP-22 LSW-2 LSW-9 LSP-1 LSP-2 LSP-12 SLOT-6 PENSH-3 PENSH-11"),
        ( 16,  54, "HSP-3 LSP-8"),
        ( 32,  32, "HSP-4 HSP-9 HCP-2 HCP-7-0 LSW-10 LCW-1 LCW-8 LCP-9 SLOT-2-0 SLOT-5-0 PENCH-4 PENCH-6 FKL-5 "
                 + "CORNER_GOAL-4"),
        ( 64,  70, "HSP-10 HSP-21 LSW-5 LSW-11 FKL-1"),
        (192, 198, "HSP-11 HSP-13"),
        (256, 288, "HSP-14"),
        (288, 294, "HSP-17"),
        (128, 134, "HSP-20 HCW-9 HCW-10-1 HCW-11-1 HCW-12-1 PENCH-3"),
        (  0, 390, "HCW-0 SLOT-7"),
        (  8,  14, "HCW-1 HCW-3 HCW-5 HCW-6 HCW-7-1 HCW-11-0 HCW-12-0 HCP-3 HCP-4 HCP-5 LSP-7 LCW-9 PENCH-5 PENSL-7 FKH-3 "
                 + "CORNER_GOAL-2 CORNER_GOAL-3"),
        ( 32,  38, "HCW-4 LCP-5 SLOT-3 PENCL-2 PENSL-0 FKH-2"),
        (256, 262, "HCW-13-1 HCP-0 HCP-7-1 LCP-6 FKH-1 FKH-5-1"),
        (  0,   0, "LSW-1 SLOT-2-1 PENSH-1 PENSH-5"),
        (  8,   8, "LSW-3-0 LCW-2 LCW-4 LCW-5 LCW-7 LCP-1"),
        (  0, 166, "LSW-4"),
        (  0, 262, "LSW-6 SLOT-5-1 OG_BACKPASS-2-1"),
        ( 64, 102, "LSW-7"),
        ( 64, 198, "LSP-10 FKL-3"),
        (  8, 136, "LCW-0"),
        (  0, 256, "LCW-3 SLOT-4"),
        (264, 264, "LCP-0 LCP-10 LCP-12"),
        (  0,  54, "LCP-3"),
        (  0,  14, "LCP-7"),
        ( 24,  24, "LCP-8"),
        ( 72, 206, "SLOT-0"),
        ( 24,  62, "SLOT-1"),
        ( 72, 462, "SLOT-8"),
        ( 16,  22, "PENCH-0"),
        (  4,   4, "PENSH-9"),
        (  8,  40, "PENSL-4"),
        (  0,  40, "PENSL-5"),
        ( 64, 326, "PENSL-6"),
        (320, 326, "FKH-0"),
        (208, 214, "FKH-6"));

    public static readonly cNewComm[] Shot = Table("shotc-",
        (  0, 514, "2ALA-12-0 3ALM-10-0 3AHA-4-0-0 4ALO-0-0 4ALO-3-0 4ALO-7-0 4DLO-11-0 4DLO-12-0 4DLO-15-0 4SLO-3-0 "
                 + "4AHD-13-0-1-1 4ALD-12-0 4ALD-13-0 3ALD-5-0"),
        (  0,   2, "2AHA-7-0-1 2AHA-10-0-1 3ALM-6-0 3ALA-17-0 3ALA-19-0 3ALA-20-0 3AHA-4-0-1 4ALO-4-0 4ALO-5-0 4ALO-6-0 "
                 + "4ALO-8-0 4ALO-9-0 4ALO-10-0 4ALO-11-0 4ALO-12-0 4ALO-13-0 4DLO-9-0 4DLO-13-0 4DHO-1-0-1 4SLO-6-0 "
                 + "4SLO-7-0 4SLO-25-0 4SLO-26-0 4SLO-27-0 4AHD-12-0-1-1 4AHD-12-0-1-2 4AHD-13-0-1-2 4ALD-0-0 4ALD-5-0 "
                 + "4ALD-6-0 4ALD-7-0 4ALD-8-0 4ALD-9-0 4ALD-10-0 4ALD-11-0 3ALD-2-0"),
        ( 64, 578, "4DLO-14-0 3ALM-4-0 4SLO-5-0 4ALD-4-0 2AHA-7-0-0 4AHD-14-0 4DLO-1-0"),
        (  0, 578, "4SLO-9-0 2AHA-8-0-0 1AHA-1-0"),
        (  0, 576, "4ALD-2-0 4DLO-2-0"),
        ( 32,  34, "2AHA-0-0 3AHM-5-0 3AHM-8-0 3AHA-0-0 3AHA-3-0-0 4AHD-2-0 1AHA-0-0-0 4SHO-4-0 4SHO-5-0 2AHA-4-0-0 "
                 + "4DHO-1-0-0"),
        (  2,   2, "3AHM-0-0 3AHM-1-0 3AHM-2-0 3AHM-3-0 3AHM-6-0 4SHO-0-0 4SHO-3-0 4SHO-6-0 4SHO-7-0 4SHO-10-0 4SHO-11-0 "
                 + "4SHO-12-0 4SHO-14-0 4SHO-15-0 4SHO-16-0 4AHD-0-0 4AHD-1-0 4AHD-3-0 4AHD-4-0 4AHD-5-0 4AHD-6-0 4AHD-8-0 "
                 + "4AHD-9-0-0 4AHD-10-0 4DHO-7-0-0"),
        (  0, 774, "4SLO-4-0"),
        (384, 386, "1ALA-0-0 3ALA-2-0 4SLO-2-0 4AHD-13-0-1-0"),
        (384, 384, "1ALA-4-0-1"),
        (384, 962, "3ALM-2-0"),
        (448, 962, "3ALM-8-0"),
        (384, 392, "3ALA-5-0-1"),
        (386, 386, "4SHO-8-0 4AHD-9-0-1"),
        (  0, 266, "1ALA-6-0-1"),
        (  0, 258, "2ALA-7-0 2ALA-16-0-1 2ALA-17-0-1 4DHO-9-0-1 4AHD-12-0-1-0"),
        (  0, 834, "3ALD-0-0 3ALA-0-0 4DHO-4-0"),
        (128, 384, "2ALA-14-0-1 2ALA-15-0-1"),
        (128, 386, "2AHA-3-0-1"),
        (128, 962, "3ALM-1-0 3AHA-5-0 4DHO-8-0-1"),
        (192, 962, "3ALM-7-0"),
        (  0, 512, "2AHA-2-0 4SLO-14-0"),
        (  0, 130, "2AHA-9-0-1"),
        (160, 162, "2AHA-6-0"),
        (160, 418, "3AHM-4-0"),
        (128, 900, "4ALO-14-0"),
        (160, 482, "4DHO-2-0"),
        (  0, 770, "4DLO-6-0"),
        ( 16, 274, "2ALA-1-0-1-0 2ALA-1-0-1-1 2AHA-1-0-1"),
        ( 48,  50, "4SHO-18-0"),
        (  4,   6, "1ALA-5-0 3ALD-1-0 3ALD-3-0 3ALD-4-0 3ALD-6-0 3ALD-7-0 3ALD-8-0 3ALD-9-0 3ALD-10-0 3ALD-11-0 3ALD-12-0 "
                 + "3ALD-13-0 3ALD-14-0 3ALD-15-0 3ALD-16-0 3ALD-17-0 3ALD-18-0 3ALD-19-0 3ALD-20-0 3ALD-21-0 3ALD-22-0 "
                 + "3ALD-23-0 3ALD-24-0 3ALA-1-0 3ALA-6-0 3ALA-7-0 3ALA-8-0 3ALA-9-0 3ALA-11-0 3ALA-12-0 3ALA-13-0 "
                 + "3ALA-14-0 3ALA-15-0 3ALA-16-0 3ALA-18-0 4DLO-10-0"),
        (  4,  70, "3ALA-10-0"),
        (  8,  10, "4SLO-10-0 4SLO-11-0 4SLO-18-0"),
        (  8,   8, "4SLO-12-0 4SLO-13-0 4SLO-17-0 4SLO-19-0 4SLO-20-0"),
        (  0, 516, "4SLO-15-0 4SLO-16-0 4SLO-21-0 4SLO-23-0"),
        (  0,   6, "4SLO-22-0 4SLO-24-0"),
        ( 64, 576, "2ALA-6-0"),
        ( 16,  16, "2ALA-1-0-0"));

    public static readonly cNewComm[] Miss = Table("missc-",
        ( 36,  36, "HSW-0 HSW-3 HSW-5 HSW-15-0 HSW-15-1 HSP-0 HSP-2 HSP-3-1 HSP-6 LSW-1 LSW-2 LSW-3 LSW-5 LSW-8 LSP-1 LSP-4 "
                 + "LSP-6 LCP-3 SLOT-2 SLOT-3 PENSH-5 PENSL-7 FKL-0 FKL-1 FKL-7"),
        ( 98,  98, "HSW-1"),
        (  2,   6, "HSW-2 HSW-11-0 HSW-11-1 HSW-12 HSP-4 HSP-7 HCW-2 HCW-3 HCW-5-1 HCW-10 HCW-11 HCP-0 HCP-1 HCP-2 HCP-3 "
                 + "HCP-4 HCP-5 HCP-6 PENCH-0 PENCH-1 PENCH-2 PENCH-4 PENCH-5 PENCH-7 PENCL-1 FKH-0 FKH-1 FKH-3"),
        (102, 102, "HSW-4 HSP-10"),
        ( 66,  70, "HSW-6 HSW-7 HSW-10 HSP-8-1 HSP-9 HSP-11-1 HCW-0 HCW-1 HCW-7-1 HCW-9-1 HCW-12 PENCH-6 PENSH-7 FKH-4 "
                 + "FKH-6"),
        (  4,  36, "HSW-8"),
        (  4,   4, "HSW-9 HSW-14 =comm-wide-g-1 LCW-1 PENSH-0 PENSL-0 PENSL-6 FKL-6"),
        (  6,   6, "HSW-13 HSP-13 FKH-9"),
        (194, 194, "HSW-16"),
        ( 66,  66, "HSP-1"),
        (164, 164, "HSP-3-0 LSW-4 PENSH-3 PENSH-4 PENSL-3 PENSL-4 FKL-2 FKL-5"),
        (128, 128, "HSP-8-0 HSP-11-0"),
        (  4, 164, "HSP-12"),
        ( 96,  96, "HCW-4-0 HCW-5-0 LSW-7"),
        ( 34,  34, "HCW-4-1 HCW-8-1 FKH-5 FKH-7 FKH-8"),
        (130, 134, "HCW-9-0"),
        ( 34,  98, "HCP-7"),
        ( 98, 102, "HCP-8"),
        (  4, 516, "LSW-0 LCW-2"),
        (  0,   0, "LSW-6 PENCL-0 PENSH-6 PENSL-2 FKL-3"),
        (548, 548, "LSP-0"),
        (132, 132, "LSP-2 LSP-5"),
        ( 36,  38, "LSP-7 LCW-0 LCP-2 PENSL-5"),
        (512, 512, "LCP-1"),
        (  4, 518, "SLOT-0"),
        (  4, 132, "SLOT-5"),
        (260, 260, "PENSH-1"),
        (514, 518, "PENSH-2"),
        (292, 292, "PENSL-1"),
        (514, 578, "FKH-2"));

    public static readonly cNewComm[] Pass = Table("comm-3-",
        (      6,       6, "DEF_WMID-0-0 DEF_WDEF-0-0 MID_WMID-0-0"),
        (     20,      20, "DEF_WMID-1-0"),
        (      0,       0, "DEF_WMID-2-0 WDEF_WDEFS-0-0 MID_DEF-1-0 MID_MID-3-0 MID_FWD-4-0-1 MID_FWD-10-0-1 MID_FWD-11-0 "
                         + "WMID_WDEFS-2-0 WMID_WMIDS-1-0 WMID_WMIDS-4-0 FWD_MID-8-0 FWD_FWD-19-0"),
        (      8,       8, "DEF_WMID-3-0 FWD_FWD-20-0 FWD_FWD-21-0-0"),
        (     10,      10, "DEF_WDEF-2-0 DEF_MID-2-0"),
        (     38,      38, "DEF_WDEF-4-0"),
        (     76,      78, "DEF_WDEF-8-0"),
        (    128,     128, "DEF_WDEF-9-0 DEF_FWD-2-0 WDEF_MID-0-0 MID_DEF-4-0"),
        (   1028,    1030, "DEF_WMID-8-0-1"),
        (      0,       2, "DEF_WMID-9-0-1 MID_DEF-2-0 WMID_FWD-5-0"),
        (1048640, 1048642, "DEF_WMID-10-0"),
        (   2050,    2050, "DEF_FWD-0-0"),
        (    144,     144, "DEF_FWD-1-0 DEF_FWD-3-0"),
        (   5248,    5248, "DEF_FWD-8-0-1"),
        (   4224,    4224, "DEF_FWD-9-0-1 WDEF_WMIDS-0-0 MID_MID-1-0 MID_FWD-5-0 MID_FWD-12-0"),
        (1048768, 1048770, "DEF_FWD-10-0"),
        (   8192,    8194, "WDEF_DEF-0-0"),
        (  16392,   16392, "WDEF_WDEF-0-0 WMID_WMID-2-0"),
        (  16384,   16384, "WDEF_WMID-0-0 WMID_WDEF-0-0 WMID_WMID-1-0 WMID_WMID-5-0"),
        (    192,     192, "WDEF_FWD-0-0 WDEF_FWD-1-0 WDEF_FWD-2-0"),
        (     64,      64, "WDEF_FWD-3-0-1"),
        (  32896,   32896, "WDEF_FWD-4-0"),
        (  65792,   65792, "MID_DEF-0-0 WMID_DEF-0-0"),
        (      0,     128, "MID_DEF-3-0-1"),
        (2162692, 2162948, "MID_WDEF-0-0"),
        ( 262144,  262144, "MID_MID-0-0 MID_FWD-14-0 WMID_WDEFS-1-0 WMID_WDEFS-3-0 FWD_WMID-13-0 FWD_FWD-14-0"),
        (2097152, 2097152, "MID_MID-2-0"),
        ( 524288,  524288, "MID_MID-4-0 FWD_FWD-18-0"),
        (      4,       6, "MID_WMID-1-0"),
        (1048640, 1048640, "MID_FWD-0-0"),
        (   4096,    4096, "MID_FWD-1-0"),
        (   4224,    4226, "MID_FWD-2-0 FWD_FWD-17-0"),
        (1048576, 1048576, "MID_FWD-6-0-1 FWD_WDEF-1-0"),
        (1052672, 1052672, "MID_FWD-13-0 WMID_WDEFS-0-0"),
        (    256,     256, "WMID_DEF-1-0 FWD_DEF-2-0"),
        (  74240,   74240, "WMID_DEF-2-0"),
        (  73728,   73728, "WMID_DEF-3-0"),
        (    512,     512, "WMID_DEF-4-0"),
        (1064960, 1064960, "WMID_WDEF-1-0"),
        (      4,       4, "WMID_WDEF-3-0 FWD_WMID-1-0"),
        (  40960,   40960, "WMID_WDEFS-4-0 WMID_WMID-3-0"),
        (1048704, 1048704, "WMID_WDEFS-5-0 WMID_WMIDS-2-0"),
        (      2,       2, "WMID_MID-2-0 FWD_FWD-16-0"),
        (    130,     130, "WMID_MID-3-0 FWD_FWD-6-0"),
        (  66048,   66048, "WMID_MID-4-0"),
        (  67584,  591872, "WMID_MID-5-0"),
        (  16386,   16386, "WMID_WMID-4-0"),
        (      0,      66, "WMID_WMIDS-0-0"),
        (  33792,   33792, "WMID_WMIDS-3-0"),
        (  65536,   65538, "WMID_FWD-6-0 FWD_WMID-8-0"),
        (2097152, 2097216, "WMID_FWD-7-0"),
        ( 524288,  524352, "WMID_FWD-9-0"),
        (2099200, 2099200, "WMID_FWD-10-0-1"),
        (   2048,    2048, "WMID_FWD-11-0"),
        (1081344, 1081344, "WMID_FWD-12-0"),
        (    136,     136, "FWD_WDEF-0-0"),
        (      0,     256, "FWD_WDEF-4-0"),
        (      0,     258, "FWD_MID-0-0"),
        (     16,      80, "FWD_MID-2-0"),
        (1048576, 1048832, "FWD_WMID-0-0"),
        (     12,     268, "FWD_WMID-2-0"),
        (      4,     260, "FWD_WMID-6-0"),
        (    128,     130, "FWD_WMID-9-0"),
        (1052800, 1052800, "FWD_WMID-10-0 FWD_FWD-0-0"),
        (1310720, 1310720, "FWD_WMID-14-0"),
        (2162688, 2162688, "FWD_FWD-4-0"),
        (   2050,  526338, "FWD_FWD-12-0-1"),
        (   4098,    4354, "FWD_FWD-13-0-0"),
        (  65536,   65536, "FWD_FWD-21-0-1"),
        (      0,      64, "FWD_FWD-24-0"));

    public static readonly cNewComm[] Foul = Table("",
        (  4,   6, "comm-15-0 comm-15-3 comm-15-5 comm-15-12 comm-15-13 comm-15-15 comm-18-2 comm-18-3 comm-18-5 comm-18-8 "
                 + "comm-18-15 comm-18-16 foulc-15-0 foulc-18-2 foulc-18-3 foulc-18-5"),
        (  0,   2, "comm-15-10 comm-18-12 foulc-0-2 foulc-0-3 foulc-0-4 foulc-15-3 foulc-15-4 foulc-15-5 foulc-18-8 "
                 + "foulc-18-11"),
        (  2,   2, "comm-17-0 comm-17-2 comm-17-3 comm-20-0 comm-20-1 comm-20-2 comm-20-3 comm-20-4 comm-20-5 comm-20-6 "
                 + "foulc-17-0 foulc-17-2 foulc-17-3 foulc-17-6 foulc-20-0 foulc-20-1 foulc-20-2 foulc-20-3 foulc-20-4 "
                 + "foulc-20-5 foulc-20-6 foulc-214-0 foulc-214-1 foulc-214-3 foulc-216-4"),
        (  0,   6, "comm-18-4 foulc-18-4"),
        (  0,   0, "foulc-0-5 foulc-0-6 foulc-1-0 foulc-1-2 foulc-1-3 foulc-1-4 foulc-1-5 foulc-1-8 foulc-1-9 foulc-1-10 "
                 + "foulc-1-11 foulc-1-12 foulc-2-0 foulc-2-2 foulc-2-3 foulc-2-4 foulc-2-5 foulc-2-6 foulc-2-7 foulc-2-8 "
                 + "foulc-2-9 foulc-2-10 foulc-2-11 foulc-2-12 foulc-211-1 foulc-211-2 foulc-211-3 foulc-211-4 foulc-212-0 "
                 + "foulc-212-2 foulc-212-3 foulc-212-4 foulc-213-2 foulc-213-3 foulc-213-5 foulc-214-4 foulc-217-0 "
                 + "foulc-218-0 foulc-218-1 foulc-218-2 foulc-218-3 foulc-218-5 foulc-218-6 foulc-218-7 foulc-219-0 "
                 + "foulc-219-1 foulc-219-2 foulc-219-3 foulc-219-4 foulc-219-5"));
    #pragma warning restore format

    /// <summary>A key after "=" does without the prefix.</summary>
    private static cNewComm[] Table(string prefix, params (int Flags, int Mask, string Keys)[] rows) =>
    [
        .. rows.Select(row =>
            new cNewComm(row.Flags, row.Mask, [.. row.Keys.Split(' ').Select(key => key[0] == '=' ? key[1..] : prefix + key)])),
    ];
}
