namespace Korvane;

/// <summary>
/// What the player is told when his data folder cannot be written, in the language of his system. The game's own texts are
/// not for this: their language is a choice that is kept in that folder.
/// </summary>
sealed record PermissionTexts
{
    static readonly PermissionTexts[] _all =
    [
        new()
        {
            Language = "English",
            FirstTitle = "Request Permission",
            FirstMessage = "To continue playing, Korvane will require permission to load game resource in order to run.",
            Continue = "CONTINUE",
            LaterTitle = "Permission Denied",
            AskMessage = "Since you denied to give us permission for storage access. The game cannot begin. Quit Game?",
            AskAgain = "ASK FOR PERMISSION AGAIN",
            SettingMessage = "To start the game, please go to Settings and grant the game the required permissions.",
            Setting = "SETTING",
            Quit = "QUIT GAME",
        },
        new()
        {
            Language = "French",
            FirstTitle = "Demander la permission",
            FirstMessage = "Pour continuer à jouer, Korvane nécessitera l’autorisation de charger la ressource de jeu pour fonctionner.",
            Continue = "CONTINUER",
            LaterTitle = "Permission refusée",
            AskMessage = "Vous nous avez refusé de donner l'autorisation d'accès au stockage. Le jeu ne peut pas commencer. Quittez le jeu ?",
            AskAgain = "REDEMANDER LA PERMISSION ENCORE",
            SettingMessage = "Pour commencer le jeu, allez dans Paramètres et accordez les autorisations nécessaires au jeu.",
            Setting = "Réglages",
            Quit = "Quitter le jeu",
        },
        new()
        {
            Language = "Italian",
            FirstTitle = "Richiesta di permesso",
            FirstMessage = "Per continuare a giocare, Korvane richiede il permesso di caricare le risorse di gioco per correre.",
            Continue = "CONTINUA",
            LaterTitle = "Permesso negato",
            AskMessage = "Poiché hai negato il permesso di accedere all'archiviazione, il gioco non può essere avviato. Uscire dal gioco?",
            AskAgain = "CHIEDI NUOVAMENTE IL PERMESSO",
            SettingMessage = "Per avviare il gioco, andare su Impostazioni e dare al gioco i permessi richiesti.",
            Setting = "IMPOSTAZIONI",
            Quit = "ESCI DAL GIOCO",
        },
        new()
        {
            Language = "German",
            FirstTitle = "Berechtigung anfordern",
            FirstMessage = "Um weiterzuspielen, Korvane erfordert die Erlaubnis zum Laden von Spielressourcen, um zu laufen.",
            Continue = "WEITER",
            LaterTitle = "Berechtigung verweigert",
            AskMessage = "Da Sie uns die Berechtigung für den Speicherzugriff verweigert haben, kann das Spiel nicht beginnen. Spiel beenden?",
            AskAgain = "ERNEUT UM BERECHTIGUNG BITTEN",
            SettingMessage = "Um das Spiel zu starten, gehen Sie bitte zu den Einstellungen und erteilen dem Spiel die erforderlichen Berechtigungen.",
            Setting = "EINSTELLUNGEN",
            Quit = "SPIEL BEENDEN",
        },
        new()
        {
            Language = "Spanish",
            FirstTitle = "Solicitar permiso",
            FirstMessage = "Para seguir jugando, Korvane requerirá permiso para cargar recursos juego para poder correr.",
            Continue = "CONTINUAR",
            LaterTitle = "Permiso denegado",
            AskMessage = "Ya que ha denegado el permiso de acceso al almacenamiento, el juego no puede comenzar. ¿Salir del juego?",
            AskAgain = "SOLICITAR PERMISO DE NUEVO",
            SettingMessage = "Para iniciar el juego, por favor, vaya a Ajustes y conceda al juego los permisos necesarios.",
            Setting = "AJUSTES",
            Quit = "SALIR DEL JUEGO",
        },
        new()
        {
            Language = "Portuguese",
            FirstTitle = "Solicitar permissão",
            FirstMessage = "Para continuar jogando, Korvane exigirá permissão para carregar o recurso do jogo para ser executado.",
            Continue = "CONTINUAR",
            LaterTitle = "Permissão negada",
            AskMessage = "Como você nos negou permissão para o acesso a armazenamento, o jogo não poderá continuar. Sair do jogo?",
            AskAgain = "PEDIR PERMISSÃO NOVAMENTE",
            SettingMessage = "Para iniciar o jogo, vá para Configurações e garanta ao jogo as permissões necessárias.",
            Setting = "CONFIGURAÇÕES",
            Quit = "SAIR DO JOGO",
        },
        new()
        {
            Language = "Russian",
            FirstTitle = "Запросить Разрешение",
            FirstMessage = "Чтобы продолжить игру, Korvane потребует разрешения на загрузку игрового ресурса для запуска.",
            Continue = "ПРОДОЛЖИТЬ",
            LaterTitle = "Доступ Запрещен",
            AskMessage = "Поскольку вы отказали нам в разрешении на доступ к хранилищу, игра не может начаться. Выйти из игры?",
            AskAgain = "ЗАПРОСИТЬ РАЗРЕШЕНИЕ ЕЩЕ РАЗ",
            SettingMessage = "Чтобы запустить игру, перейдите в интерфейс настроек и авторизуйте необходимые разрешения для игры.",
            Setting = "НАСТРОЙКИ",
            Quit = "ПОКИНУТЬ ИГРУ",
        },
        new()
        {
            Language = "Turkish",
            FirstTitle = "İzin Talebi",
            FirstMessage = "Oynamaya devam etmek, Korvane çalıştırmak için oyun kaynağını yüklemek için izin gerektirir.",
            Continue = "DEVAM ET",
            LaterTitle = "İzin reddedildi",
            AskMessage = "Bize depolama erişimi için izin vermeyi reddettiğinizden için oyun başlatılamıyor. Oyundan çıkılsın mı?",
            AskAgain = "TEKRAR İZİN İSTE",
            SettingMessage = "Oyunu başlatmak için lütfen Ayarlar'a gidin ve oyuna gerekli izinleri verin.",
            Setting = "AYARLAR",
            Quit = "OYUNDAN ÇIK",
        },
        new()
        {
            Language = "Korean",
            FirstTitle = "승인 요청",
            FirstMessage = "게임을 계속하려면, Korvane 실행하려면 게임 리소스를로드 할 수있는 권한이 필요합니다.",
            Continue = "계속",
            LaterTitle = "권한이 거부되었습니다",
            AskMessage = "스토리지 액세스 권한 부여를 거부했으므로 게임을 시작할 수 없습니다. 게임을 종료하시겠습니까?",
            AskAgain = "권한을 다시 요청하기",
            SettingMessage = "게임을 시작하려면 설정으로 이동하여 다음 권한을 부여하십시오.",
            Setting = "설정",
            Quit = "게임 종료",
        },
        new()
        {
            Language = "Japanese",
            FirstTitle = "権限リクエスト",
            FirstMessage = "ゲームを続行するには、Korvane、実行するためにゲームリソースを読み込むための許可を必要とします。",
            Continue = "続行",
            LaterTitle = "アクセスが拒否されました",
            AskMessage = "ストレージへのアクセスが拒否されました。ゲームを起動できません。ゲームを終了しますか?",
            AskAgain = "もう一度権限を求められます",
            SettingMessage = "ゲームを起動させるには、「設定」に移動し、必要な権限をゲームに付与してください。",
            Setting = "設定",
            Quit = "ゲームを終了します",
        },
        new()
        {
            Language = "Thai",
            FirstTitle = "ร้องขอการอนุญาต",
            FirstMessage = "เพื่อดำเนินการต่อการเล่น, Korvane จะต้องได้รับอนุญาตให้โหลดทรัพยากรของเกมเพื่อที่จะรัน",
            Continue = "ต่อ",
            LaterTitle = "การอนุญาตถูกปฏิเสธ",
            AskMessage = "เนื่องจากคุณปฎิเสธที่จะให้การอนุญาตแก่เราในการเข้าถึงที่จัดเก็บข้อมูล เกมจึงไม่สามารถเริ่มต้นได้ ออกจากเกมหรือไม่?",
            AskAgain = "ขอการอนุญาตอีกครั้ง",
            SettingMessage = "ในการเริ่มต้นเกม กรุณาไปที่ การตั้งค่า และให้การอนุญาตที่กำหนดแก่เกม",
            Setting = "การตั้งค่า",
            Quit = "ออกจากเกม",
        },
        new()
        {
            Language = "Arabic",
            FirstTitle = "طلب الإذن",
            FirstMessage = "للاستمرار في اللعب ، ستتطلب اللعبة إذنًا لتحميل مورد اللعبة من أجل التشغيل.",
            Continue = "استمر",
            LaterTitle = "رفض الإذن",
            AskMessage = "بما أنك رفضت الإذن لنا بالوصول إلى مساحة التخزين. لا يمكن بدء اللعبة. إنهاء اللعبة؟",
            AskAgain = "طلب الإذن مرة أخرى",
            SettingMessage = "لبدء اللعبة، يرجى الذهاب إلى الإعدادات ومنح اللعبة الأذونات المطلوبة.",
            Setting = "الإعدادات",
            Quit = "إنهاء اللعبة",
        },
        new()
        {
            Language = "ChineseSimplified",
            FirstTitle = "权限请求",
            FirstMessage = "Korvane将会请求权限以便加载游戏资源，保证游戏继续运行。",
            Continue = "继续",
            LaterTitle = "拒绝权限请求",
            AskMessage = "您已拒绝了游戏的存储权限请求，无法正常启动。退出游戏？",
            AskAgain = "再次请求权限",
            SettingMessage = "如需启动游戏，请前往设置界面授权游戏所需的权限。",
            Setting = "设置",
            Quit = "退出游戏",
        },
        new()
        {
            Language = "ChineseTraditional",
            FirstTitle = "許可權請求",
            FirstMessage = "Korvane將會請求許可權以便載入遊戲資源，保證遊戲繼續運行。",
            Continue = "繼續",
            LaterTitle = "拒絕許可權請求",
            AskMessage = "您已拒絕了遊戲的存儲許可權請求，無法正常啟動。退出遊戲？",
            AskAgain = "再次請求許可權",
            SettingMessage = "如需啟動遊戲，請前往設置介面授權遊戲所需的許可權。",
            Setting = "設置",
            Quit = "退出遊戲",
        },
    ];

    public required string Language { get; init; }

    public required string FirstTitle { get; init; }
    public required string FirstMessage { get; init; }
    public required string Continue { get; init; }
    public required string LaterTitle { get; init; }
    public required string AskMessage { get; init; }
    public required string AskAgain { get; init; }
    public required string SettingMessage { get; init; }
    public required string Setting { get; init; }
    public required string Quit { get; init; }

    /// <summary>English for a language that is not here.</summary>
    public static PermissionTexts In(string language) => Array.Find(_all, texts => texts.Language == language) ?? _all[0];
}
